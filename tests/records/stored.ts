// Empties the databases of the records, and reads them.
import { session } from '../../src/app/session';
import { openDatabase } from '../../src/device/database';
import { outboxes } from '../../src/records';

/** Empties the databases, and waits until they are ready. */
export async function freshStores() {
  Object.assign(session, { avatarName: 'Fish', deviceId: 'phone', score: 50, rateCount: 0 });
  for (const store of Object.values(outboxes)) {
    store.delete();
    store.open();
  }
  await rowsOf('prmgameplaytbl');
}

export const rowsOf = (table: string, { databaseName } = outboxes.juniors) =>
  openDatabase(databaseName).all<Record<string, unknown>>(`SELECT * FROM ${table}`);
