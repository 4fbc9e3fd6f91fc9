// Kept for callers outside the app: each operation on the telemetry tables by its own name. The app itself uses the tables.
import { ApiConfig } from '../../app/apiConfig';
import { type Rows, type Sent, withIds } from '../rows';
import { send, takenIn } from '../sender';
import type { challengesIn, practiceIn, TelemetryStore } from '../telemetryStore';

/**
 * Turns the work on telemetry tables into functions that outside callers know by fixed names.
 * Three helpers each take a table's rows and return the function that a caller gets, and two maps
 * place these beside the rows' own methods. Marking takes rows out of the waiting ones but leaves
 * them stored until the synced rows are deleted. The last function instead posts rows that the
 * caller holds and hands the store the ids to clear.
 */
type AnyRows = Pick<Rows<object>, 'store' | 'table' | 'named' | 'waiting' | 'delete'>;

/**
 * Calls back with [] when no row waits, and not at all when the rows cannot be read.
 */
export const fetchFrom = (rows: AnyRows) => (callback: (rows: Sent[]) => void) =>
  void rows.waiting().then(waiting => waiting && callback(waiting));

export const markSyncedIn =
  ({ store, table, named }: AnyRows) =>
  (ids: readonly number[]): true | undefined => {
    const operation = named('markSynced', 'Records');
    // A statement holds at most 250 ids, so 600 ids give three statements with 250, 250 and 100.
    // An empty list still gives one, which is why the log text below can read statements[0].
    const statements = withIds(`UPDATE ${table.name} SET synced = 1`, ids);
    const details = `. ids:${ids}  query: ${statements[0].sql}`;
    // True means that there was nothing to mark. With ids the function returns undefined, before
    // the update has finished.
    if (!ids.length) {
      store.debug(`Enter ${operation}${details}`);
      store.debug("Empty list of 'id's. No action performed.");
      return true;
    }
    const tell = (count: number) => [`${operation}: success. resultSet.rowsAffected:${count}`];
    // All statements go to the database in one batch, so tell reports one count for the whole
    // list.
    void store.perform(operation, database => database.batch(statements), tell, details);
  };

/**
 * Rows that are not marked yet stay, since only synced = 1 is matched.
 */
export const deleteSyncedIn = (rows: AnyRows) => () =>
  rows.delete(rows.named('deleteSynced', 'Records'), [{ sql: `DELETE FROM ${rows.table.name} WHERE synced = 1` }]);

/**
 * A caller begins a play before saving its answers: they carry the id that begin returns.
 */
export const challengeOperations = ({ plays, answers, wallets }: ReturnType<typeof challengesIn>) => ({
  chm_saveGameplay: plays.begin,
  chm_fetchUnsyncedGameplayRecords: fetchFrom(plays),
  chm_fetchUnsyncedGameplayRecords_cbf: plays.post,
  chm_markSyncedGameplayRecords: markSyncedIn(plays),
  chm_deleteSyncedGameplayRecords: deleteSyncedIn(plays),
  chm_deleteGameplayRecordsByIds: plays.deleteByIds,

  chm_saveAssessment: answers.save,
  chm_fetchUnsyncedAssessmentRecords: fetchFrom(answers),
  chm_fetchUnsyncedAssessmentRecords_cbf: answers.post,
  chm_markSyncedAssessmentRecords: markSyncedIn(answers),
  chm_deleteSyncedAssessmentRecords: deleteSyncedIn(answers),
  chm_deleteAssessmentRecordsByIds: answers.deleteByIds,

  chm_saveWalletscore: wallets.save,
  chm_fetchUnsyncedWalletscoreRecords: fetchFrom(wallets),
  chm_fetchUnsyncedWalletscoreRecords_cbf: wallets.post,
  chm_markSyncedWalletscoreRecords: markSyncedIn(wallets),
  chm_deleteSyncedWalletscoreRecords: deleteSyncedIn(wallets),
  chm_deleteWalletscoreRecordsByIds: wallets.deleteByIds,
});

/**
 * The prm_ prefix keeps these keys apart from the chm_ ones, so both maps can be merged into one
 * store without overwriting each other.
 */
export const practiceOperations = ({ plays, answers, interactions }: ReturnType<typeof practiceIn>) => ({
  prm_saveGameplay: plays.begin,
  prm_fetchUnsyncedGameplayRecords: fetchFrom(plays),
  prm_fetchUnsyncedGameplayRecords_cbf: plays.post,
  prm_markSyncedGameplayRecords: markSyncedIn(plays),
  prm_deleteSyncedGameplayRecords: deleteSyncedIn(plays),
  prm_deleteGameplayRecordsByIds: plays.deleteByIds,

  prm_saveAssessment: answers.save,
  prm_fetchUnsyncedAssessmentRecords: fetchFrom(answers),
  prm_fetchUnsyncedAssessmentRecords_cbf: answers.post,
  prm_markSyncedAssessmentRecords: markSyncedIn(answers),
  prm_deleteSyncedAssessmentRecords: deleteSyncedIn(answers),
  prm_deleteAssessmentRecordsByIds: answers.deleteByIds,

  prm_saveInteractEvent: interactions.save,
  prm_fetchUnsyncedInteractEventRecords: fetchFrom(interactions),
  prm_fetchUnsyncedInteractEventRecords_cbf: interactions.post,
  prm_markSyncedInteractEventRecords: markSyncedIn(interactions),
  prm_deleteSyncedInteractEventRecords: deleteSyncedIn(interactions),
  prm_deleteInteractEventRecordsByIds: interactions.deleteByIds,
});

/** Posts rows of a store that a caller has fetched itself. */
export const restManager = (store: TelemetryStore) => ({
  vzqrestapi_baseurl: ApiConfig.url('jspoint'),
  // Returns true before the backend has answered, so it says only that the post was started. Each
  // row needs its objid, because clearing goes by id.
  invokeRESTAPI(api: string, rows: readonly { objid: number }[]): true {
    void send(store.description, api, rows).then(taken => store.clear(api, taken));
    return true;
  },
  // For {"saved":[4,9]} the store is handed 4 and 9. A reply of null, or one whose saved is not an
  // array, gives the empty list instead.
  deleteSyncedRecords: (api: string, reply: unknown) => store.clear(api, takenIn(reply) ?? []),
});
