// What the telemetry stores keep: one description a table, from which all operations on it are made.

export interface Table {
  name: string;
  /** Operations are named by these two: "chm_" and "Gameplay" give chm_saveGameplay. */
  mode: '' | 'chm_' | 'prm_';
  kind: 'Gameplay' | 'Assessment' | 'Walletscore' | 'InteractEvent';
  /** The name under which the backend takes its rows. */
  api: string;
  /** What a save is given. The grade and the id of a new game play are the store's own. */
  record: string;
  /** What is sent, after the row's id. */
  sent: string;
}

export const CHALLENGE = [
  {
    name: 'chmgameplaytbl',
    mode: 'chm_',
    kind: 'Gameplay',
    api: 'txvzqchmgameplay',
    record: 'id_game avatarname deviceid start_time hints',
    sent: 'id_game_play id_game avatarname deviceid grade start_time hints',
  },
  {
    name: 'chmgameplaydetailtbl',
    mode: 'chm_',
    kind: 'Assessment',
    api: 'txvzqchmgameplaydetail',
    record: 'id_game_play id_question pass time2answer date_time_submission avatarname deviceid',
    sent: 'id_game_play id_question pass time2answer date_time_submission avatarname deviceid grade',
  },
  {
    name: 'chmwalletscoretbl',
    mode: 'chm_',
    kind: 'Walletscore',
    api: 'txvzqchmwalletscore',
    record: 'avatarname deviceid score datetime_lastupdated',
    sent: 'avatarname deviceid score datetime_lastupdated',
  },
] as const satisfies readonly Table[];

export const PRACTICE = [
  {
    name: 'prmgameplaytbl',
    mode: 'prm_',
    kind: 'Gameplay',
    api: 'txvzqprmgameplay',
    record: 'id_game avatarname deviceid start_time',
    sent: 'avatarname deviceid grade id_game_play id_game start_time',
  },
  {
    name: 'prmgameplaydetailtbl',
    mode: 'prm_',
    kind: 'Assessment',
    api: 'txvzqprmgameplaydetail',
    record: 'id_game_play id_question pass time2answer attempts date_time_submission avatarname deviceid',
    sent: 'avatarname deviceid grade id_game_play id_question pass time2answer attempts date_time_submission',
  },
  {
    name: 'prminteracteventtbl',
    mode: 'prm_',
    kind: 'InteractEvent',
    api: 'txvzqprmtavrinevents',
    record: 'id_game_play id_question date_time_event event_type res_id avatarname deviceid',
    sent: 'avatarname deviceid id_game_play id_question date_time_event event_type res_id',
  },
] as const satisfies readonly Table[];

/** Ids are never used again, so that the backend can tell a repeated row from a new one. */
export const rowsTable = (name: string, columns: string) =>
  `CREATE TABLE IF NOT EXISTS ${name}
    (id INTEGER PRIMARY KEY AUTOINCREMENT, ${columns}, synced INTEGER NOT NULL DEFAULT 0)`;

// The tables of the first release. Phones have them: they are never changed here.
const PRACTICE_TABLES = [
  rowsTable(
    'prmgameplaytbl',
    'avatarname TEXT, deviceid TEXT, grade TEXT, id_game_play TEXT, id_game TEXT, start_time TEXT',
  ),
  rowsTable(
    'prmgameplaydetailtbl',
    `avatarname TEXT, deviceid TEXT, grade TEXT, id_game_play TEXT, id_question TEXT, pass TEXT, time2answer INTEGER,
    attempts INTEGER, date_time_submission TEXT`,
  ),
  rowsTable(
    'prminteracteventtbl',
    `avatarname TEXT, deviceid TEXT, id_game_play TEXT, id_question TEXT, date_time_event TEXT, event_type TEXT,
    res_id TEXT`,
  ),
];
const CHALLENGE_TABLES = [
  rowsTable(
    'chmgameplaytbl',
    'id_game_play TEXT, id_game TEXT, avatarname TEXT, deviceid TEXT, grade TEXT, start_time TEXT, hints',
  ),
  rowsTable(
    'chmgameplaydetailtbl',
    `id_game_play TEXT, id_question TEXT, pass TEXT, time2answer INTEGER, date_time_submission TEXT, avatarname TEXT,
    deviceid TEXT, grade TEXT`,
  ),
  rowsTable('chmwalletscoretbl', 'avatarname TEXT, deviceid TEXT, score INTEGER, datetime_lastupdated TEXT'),
  'CREATE TABLE IF NOT EXISTS chmgamemastertbl (id, id_game, game_description, id_grade, gametoopen, prerequisitegame)',
];

/** A new column is a new step at the end, as 'ALTER TABLE prmgameplaytbl ADD COLUMN place TEXT'. */
export const STEPS = {
  juniors: [...CHALLENGE_TABLES, ...PRACTICE_TABLES],
  seniors: [...PRACTICE_TABLES],
};
