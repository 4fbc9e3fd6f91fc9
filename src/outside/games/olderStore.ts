// The store of the oldest games. Its rows belong to an access token, and know neither an edition nor a mode. A page loads this file
// for such games, and then has its `RESTAPImgr` in place of the other one.
import { ApiConfig } from '../../app/apiConfig';
import { JUNIORS } from '../../records/editions';
import { deleted } from '../../records/log';
import { Outbox } from '../../records/outbox';
import type { Rows } from '../../records/rows';
import { type Row, rowsTable, type Table, tavrinEvent } from '../../records/tables';
import { posting, restManager, save, telemetry } from '../operators/stores';

/** A step that was released is never changed: a new column is a new step at the end. */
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

const TABLES: readonly Table[] = [
  {
    name: 'gameplaytbl',
    mode: '',
    kind: 'Gameplay',
    api: 'txvzsgameplay',
    sent: 'access_token id_game_play id_game start_time',
  },
  {
    name: 'assessmenttbl',
    mode: '',
    kind: 'Assessment',
    api: 'txvzsgameplaydetail',
    sent: 'access_token id_game_play id_question pass time2answer attempts date_time_submission',
  },
  {
    name: 'interacteventtbl',
    mode: '',
    kind: 'InteractEvent',
    api: 'txtavrinevents',
    sent: 'access_token id_game_play id_question date_time_event event_type res_id',
    form: tavrinEvent,
  },
];

const outbox = new Outbox({
  ...JUNIORS,
  label: 'VZSJSAPI',
  databaseName: 'vzs',
  steps: STEPS,
  prefix: 'zs',
  sending: undefined,
  secret: true,
});

/** What this store does in its own way: it names the value that a refused row lacks, and can empty its tables. */
function ownOperationsOn(rows: Rows<object>): object {
  const { store, table, names } = rows;
  const [token, ...columns] = table.sent.split(' ');
  const deleteAll = `deleteAll${table.kind}Records`;
  return {
    [names.save](record: Row) {
      const saved = save(rows, record);
      const missing = [...columns, token].find(column => record[column] === '');
      if (missing) store.log.error(`${names.save}: ${missing} is null`);
      return saved;
    },
    /** Deletes all rows, also those that were not sent. */
    [deleteAll]() {
      const sql = `DELETE FROM ${table.name}`;
      void store.perform(deleted(deleteAll), database => database.batch([{ sql }]));
    },
  };
}

for (const table of TABLES) outbox.rows(table);
export const vzsdsjsapi = Object.assign(telemetry(outbox), ...outbox.tables.map(ownOperationsOn));

export const RESTAPImgr = {
  vzsrestapi_baseurl: ApiConfig.url('jspoint'),
  invokeRESTAPI: posting(outbox),
  deleteSyncedRecords: restManager(outbox).deleteSyncedRecords,
};

Object.assign(globalThis, { vzsdsjsapi, RESTAPImgr });
