// The telemetry store of the first games: rows belong to an access token, without an edition or a mode.
import type { Operations } from './recordTable';
import type { Row } from './store';
import { rowsTable, type Table } from './tables';
import { TelemetryStore } from './telemetryStore';

/**
 * The empty `mode` leaves the names of the operations without a prefix: `namesOf` makes
 * "saveGameplay" of the first table. `as const` keeps the literal texts, from which the type of
 * the exported store is made.
 */
const TABLES = [
  {
    name: 'gameplaytbl',
    mode: '',
    kind: 'Gameplay',
    api: 'txvzsgameplay',
    record: 'id_game access_token start_time',
    sent: 'access_token id_game_play id_game start_time',
  },
  {
    name: 'assessmenttbl',
    mode: '',
    kind: 'Assessment',
    api: 'txvzsgameplaydetail',
    record: 'id_game_play id_question pass time2answer attempts date_time_submission access_token',
    sent: 'access_token id_game_play id_question pass time2answer attempts date_time_submission',
  },
  {
    name: 'interacteventtbl',
    mode: '',
    kind: 'InteractEvent',
    api: 'txtavrinevents',
    record: 'id_game_play id_question date_time_event event_type res_id access_token',
    sent: 'access_token id_game_play id_question date_time_event event_type res_id',
  },
] as const satisfies readonly Table[];

/**
 * Every field in `record` and `sent` above needs its column here, under the same table name. A
 * field added there alone has no place in the table.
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
  constructor() {
    // `secret` is set because the rows of all three tables are posted with their access token.
    super(
      {
        label: 'VZSJSAPI',
        databasename: 'vzs',
        providercode: 'zs',
        edition: 'ZQ',
        sender: ['RESTAPImgr', 'invokeRESTAPI'],
        secret: true,
        steps: STEPS,
      },
      TABLES,
    );
  }

  /**
   * The inherited check decides; this one only adds a line to the log.
   */
  override accepts(operation: string, record: Row, required: readonly string[]) {
    const complete = super.accepts(operation, record, required);
    // Names the first required field that holds the empty text, though the line says null: a play
    // with an empty token gives "access_token is null".
    if (!complete) this.error(`${operation}: ${required.find(field => record[field] === '')} is null`);
    return complete;
  }

  /**
   * Deletes rows that still wait to be sent, too. The answers and events of these plays stay in
   * their own tables.
   */
  deleteAllGameplayRecords() {
    this.remove('deleteAllGameplayRecords', [{ sql: 'DELETE FROM gameplaytbl' }]);
  }

  deleteAllAssessmentRecords() {
    this.remove('deleteAllAssessmentRecords', [{ sql: 'DELETE FROM assessmenttbl' }]);
  }

  deleteAllInteractEventRecords() {
    this.remove('deleteAllInteractEventRecords', [{ sql: 'DELETE FROM interacteventtbl' }]);
  }
}

/**
 * The class itself declares no operations for single tables. The cast tells the compiler of them
 * and checks nothing when the app runs.
 */
export const vzsdsjsapi = new OlderStore() as OlderStore & Operations<(typeof TABLES)[number]>;
/**
 * Exported under the name that `sender` gives to the log.
 */
export const RESTAPImgr = vzsdsjsapi.sender;
