// Kept for callers outside the app: the telemetry store of the first games. Rows belong to an access token, without an edition or a
// mode.
import type { Row } from '../store';
import { rowsTable } from '../tables';
import { TelemetryStore } from '../telemetryStore';
import { deleteSyncedIn, fetchFrom, markSyncedIn, restManager } from './operations';

/**
 * Sets up one store with three tables, for game plays, answers and interactions, and adds the
 * operations on their rows to that same store object. A play is begun first, because answers and
 * interactions refer to it by id_game_play. Unsent rows are then fetched and posted; rows can be
 * deleted by id, or marked as synced and deleted later. RESTAPImgr is built on the same store, so
 * both exports work on the same rows.
 */
interface OfToken {
  access_token: string;
}

interface Play extends OfToken {
  id_game: string;
  start_time: string;
}

/**
 * A play's id and the submission time may be left out here, whereas an Interaction needs all its
 * fields.
 */
interface Answer extends OfToken {
  id_game_play?: string;
  id_question: string;
  pass: string;
  time2answer: number;
  attempts: number;
  date_time_submission?: string;
}

interface Interaction extends OfToken {
  id_game_play: string;
  id_question: string;
  date_time_event: string;
  event_type: string;
  res_id: string;
}

/**
 * The column lists name neither id nor synced, yet the queries in operations.ts use both, so
 * rowsTable has to supply them.
 */
const STEPS = [
  rowsTable('gameplaytbl', 'id_game_play TEXT, id_game TEXT, access_token TEXT, start_time TEXT'),
  rowsTable(
    'assessmenttbl',
    `id_game_play TEXT, id_question TEXT, pass TEXT, time2answer INTEGER, attempts INTEGER, date_time_submission TEXT,
    access_token TEXT`,
  ),
  rowsTable(
    'interacteventtbl',
    'id_game_play TEXT, id_question TEXT, date_time_event TEXT, event_type TEXT, res_id TEXT, access_token TEXT',
  ),
];

class OlderStore extends TelemetryStore {
  /**
   * Adds only a log line; the verdict stays that of super. The line names the first field, in the
   * order of required, that holds the empty text: if id_question and pass are both empty and
   * listed in that order, it names id_question.
   */
  override accepts(operation: string, record: Row, required: readonly string[]) {
    const isComplete = super.accepts(operation, record, required);
    if (!isComplete) this.error(`${operation}: ${required.find(field => record[field] === '')} is null`);
    return isComplete;
  }

  /** Deletes all rows of a table, also those that were not sent. */
  empty(operation: string, table: string) {
    void this.perform(
      operation,
      database => database.run(`DELETE FROM ${table}`),
      ({ changes }) => [`${operation}: success. resultSet.rowsAffected: ${changes}`],
    );
  }
}

const store = new OlderStore({
  label: 'VZSJSAPI',
  databasename: 'vzs',
  providercode: 'zs',
  sender: ['RESTAPImgr', 'invokeRESTAPI'],
  secret: true,
  steps: STEPS,
});
/**
 * The names in sent are separated by single spaces, and each is also a column of gameplaytbl in
 * STEPS, so a new field goes into both.
 */
const plays = store.rows<Play>({
  name: 'gameplaytbl',
  mode: '',
  kind: 'Gameplay',
  api: 'txvzsgameplay',
  sent: 'access_token id_game_play id_game start_time',
});
const answers = store.rows<Answer>({
  name: 'assessmenttbl',
  mode: '',
  kind: 'Assessment',
  api: 'txvzsgameplaydetail',
  sent: 'access_token id_game_play id_question pass time2answer attempts date_time_submission',
});
const interactions = store.rows<Interaction>({
  name: 'interacteventtbl',
  mode: '',
  kind: 'InteractEvent',
  api: 'txtavrinevents',
  sent: 'access_token id_game_play id_question date_time_event event_type res_id',
});

/**
 * Object.assign returns its first argument, so this is the store itself, with its own methods
 * still reachable. A key here that equals the name of a store method would hide that method.
 */
export const vzsdsjsapi = Object.assign(store, {
  saveGameplay: plays.begin,
  fetchUnsyncedGameplayRecords: fetchFrom(plays),
  fetchUnsyncedGameplayRecords_cbf: plays.post,
  markSyncedGameplayRecords: markSyncedIn(plays),
  deleteSyncedGameplayRecords: deleteSyncedIn(plays),
  deleteGameplayRecordsByIds: plays.deleteByIds,
  // Only gameplaytbl is emptied, so answers and interactions of the deleted plays remain until
  // their own operations remove them.
  deleteAllGameplayRecords: () => store.empty('deleteAllGameplayRecords', 'gameplaytbl'),

  saveAssessment: answers.save,
  fetchUnsyncedAssessmentRecords: fetchFrom(answers),
  fetchUnsyncedAssessmentRecords_cbf: answers.post,
  markSyncedAssessmentRecords: markSyncedIn(answers),
  deleteSyncedAssessmentRecords: deleteSyncedIn(answers),
  deleteAssessmentRecordsByIds: answers.deleteByIds,
  deleteAllAssessmentRecords: () => store.empty('deleteAllAssessmentRecords', 'assessmenttbl'),

  saveInteractEvent: interactions.save,
  fetchUnsyncedInteractEventRecords: fetchFrom(interactions),
  fetchUnsyncedInteractEventRecords_cbf: interactions.post,
  markSyncedInteractEventRecords: markSyncedIn(interactions),
  deleteSyncedInteractEventRecords: deleteSyncedIn(interactions),
  deleteInteractEventRecordsByIds: interactions.deleteByIds,
  deleteAllInteractEventRecords: () => store.empty('deleteAllInteractEventRecords', 'interacteventtbl'),
});
export const RESTAPImgr = restManager(store);
