// Empties the outboxes and looks into them.
import { session } from '../../src/app/session';
import { openDatabase } from '../../src/device/database';
import { outbox } from '../../src/records';

/** The first one waits for the database to start. */
export async function freshStores() {
  Object.assign(session, { avatarName: 'Fish', deviceId: 'phone', score: 50, rateCount: 0 });
  for (const store of Object.values(outbox)) {
    store.delete();
    store.open();
  }
  await rowsOf('prmgameplaytbl');
}

export const rowsOf = (table: string, { databaseName } = outbox.juniors) =>
  openDatabase(databaseName).all<Record<string, unknown>>(`SELECT * FROM ${table}`);
