// Whoever looks after the phones calls these in the browser's console: `vzqchmprmdsjsapi.debugalerts = true` logs what happens
// to each row, `vzqchmprmdsjsapi.syncTelemetryData()` sends all that wait. The page around the app can save and fetch rows with
// them, too.
import { ApiConfig } from '../../app/apiConfig';
import { deleted } from '../../records/log';
import { type Outbox, outboxes } from '../../records/outbox';
import { newPlayId, type Rows, withIds } from '../../records/rows';
import { postRows, takenIn } from '../../records/sender';
import type { Store } from '../../records/store';
import type { Sent } from '../../records/tables';
import { gameMaster } from './gameMaster';

/** What each store has: the switches of its log, and its opening and deletion. */
export const service = (store: Store) => ({
  databasename: store.databaseName,
  get debugalerts() {
    return store.log.debugs;
  },
  set debugalerts(on: boolean) {
    store.log.debugs = on;
  },
  get erroralerts() {
    return store.log.errors;
  },
  set erroralerts(on: boolean) {
    store.log.errors = on;
  },
  initializeDS(): true {
    store.open();
    return true;
  },
  deleteDS: () => store.delete(),
  createTables(): true {
    store.createTables();
    return true;
  },
  dropTables(): true {
    store.dropTables();
    return true;
  },
});

/** Returns the id of a game play that was saved, and false for any row that was refused. */
export function save(rows: Rows<object>, record: object): string | false | undefined {
  if (rows.table.kind === 'Gameplay') return rows.begin(record) || false;
  if (!rows.save(record)) return false;
}

/** The operations on a table. Each has a name of its own, as prm_saveAssessment or prm_deleteSyncedAssessmentRecords. */
function operationsOn(rows: Rows<object>): object {
  const { store, table, names } = rows;
  return {
    [names.save]: (record: object) => save(rows, record),

    [names.fetch]: (callback: (rows: Sent[]) => void) =>
      void rows.waiting().then(waiting => waiting && callback(waiting)),

    [names.post]: (waiting: readonly Sent[]) => void rows.post(waiting),

    [names.markSynced](ids: readonly number[]): true | undefined {
      const operation = names.markSynced;
      const statements = withIds(`UPDATE ${table.name} SET synced = 1`, ids);
      const details = `. ids:${ids}  query: ${statements[0].sql}`;
      if (!ids.length) {
        store.log.debug(`Enter ${operation}${details}`);
        store.log.debug("Empty list of 'id's. No action performed.");
        return true;
      }
      const success = (count: number) => [`${operation}: success. resultSet.rowsAffected:${count}`];
      void store.perform({ operation, details, success }, database => database.batch(statements));
    },

    [names.deleteSynced]() {
      const sql = `DELETE FROM ${table.name} WHERE synced = 1`;
      void store.perform(deleted(names.deleteSynced), database => database.batch([{ sql }]));
    },

    [names.deleteByIds]: (ids: readonly number[]) => rows.deleteByIds(ids),
  };
}

export function telemetry(outbox: Outbox) {
  const { edition, tables } = outbox;
  const all = Object.assign(service(outbox), {
    providercode: edition.prefix,
    getCurrentGrade: () => edition.name,
    createGameplayId: () => newPlayId(edition),
    syncTelemetryData: () => outbox.send(),
  });
  for (const rows of tables) Object.assign(all, operationsOn(rows));
  return all;
}

export const vzqchmprmdsjsapi = Object.assign(telemetry(outboxes.juniors), gameMaster(outboxes.juniors));
export const vzqprmdsjsapi = telemetry(outboxes.seniors);

const clear = ({ tables }: Outbox, api: string, ids: readonly number[] = []) =>
  tables.find(({ table }) => table.api === api)?.deleteByIds(ids);

/** Posts rows that the caller has fetched, and deletes those that the backend has taken. */
export const posting =
  (outbox: Outbox) =>
  (api: string, rows: readonly { objid: number }[]): true => {
    void postRows(outbox.edition, api, rows, taken => clear(outbox, api, taken));
    return true;
  };

export const restManager = (outbox: Outbox) => ({
  vzqrestapi_baseurl: ApiConfig.url('jspoint'),
  deleteSyncedRecords: (api: string, reply: unknown) => void clear(outbox, api, takenIn(reply)),
});

export const RESTAPImgr = { ...restManager(outboxes.juniors), invokeRESTAPI: posting(outboxes.juniors) };
export const RESTAPImgr_1 = { ...restManager(outboxes.seniors), invokeRESTAPI_1: posting(outboxes.seniors) };
