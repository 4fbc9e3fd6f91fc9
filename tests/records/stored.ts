// Fresh telemetry stores, and a look into them.
import { session } from '../../src/app/session';
import { openDatabase } from '../../src/device/database';
import { vzqchmprmdsjsapi, vzqprmdsjsapi } from '../../src/records';

/** The first one waits for the database to start. */
export async function freshStores() {
  Object.assign(session, { avatarName: 'Fish', deviceId: 'phone', score: 50, rateCount: 0 });
  for (const store of [vzqchmprmdsjsapi, vzqprmdsjsapi]) {
    store.deleteDS();
    store.initializeDS();
  }
  await rowsOf('prmgameplaytbl');
}

export const rowsOf = (table: string, { databasename } = vzqchmprmdsjsapi as { databasename: string }) =>
  openDatabase(databasename).all<Record<string, unknown>>(`SELECT * FROM ${table}`);
