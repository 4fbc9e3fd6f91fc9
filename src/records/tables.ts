// The tables whose rows go to the backend: what a row of each tells, and how it is sent.
import type { Value } from '../device/database';

export interface Table {
  name: string;
  /** The log names the operations on the table by its mode and kind, as "chm_saveGameplay". The oldest tables have no mode. */
  mode: 'chm_' | 'prm_' | '';
  kind: 'Gameplay' | 'Assessment' | 'Walletscore' | 'InteractEvent';
  /** The backend's name for the table. */
  api: string;
  /** The columns that are sent after the row's id, in this order. */
  sent: string;
  /** Gives a row the form in which it is sent, where that is another than the table's. */
  form?(row: Sent): { objid: number };
}

export type Row = Record<string, Value>;
/** A row as it is sent, with its id. */
export type Sent = Row & { objid: number };

interface OfChild {
  avatarname: string;
  deviceid: string;
}

export interface GamePlay extends OfChild {
  id_game: string;
  start_time: string;
}

export interface ChallengePlay extends GamePlay {
  hints: string;
}

export interface Answer extends OfChild {
  id_game_play: string;
  id_question: string;
  pass: 'yes' | 'no';
  /** The seconds until the answer. */
  time2answer: number;
  date_time_submission: string;
}

export interface PracticeAnswer extends Answer {
  attempts: number;
}

export interface Wallet extends OfChild {
  score: number;
  datetime_lastupdated: string;
}

export interface Interaction extends OfChild {
  id_game_play: string;
  id_question: string;
  date_time_event: string;
  event_type: string;
  res_id: string;
}

export const CHALLENGE = {
  plays: {
    name: 'chmgameplaytbl',
    mode: 'chm_',
    kind: 'Gameplay',
    api: 'txvzqchmgameplay',
    sent: 'id_game_play id_game avatarname deviceid grade start_time hints',
  },
  answers: {
    name: 'chmgameplaydetailtbl',
    mode: 'chm_',
    kind: 'Assessment',
    api: 'txvzqchmgameplaydetail',
    sent: 'id_game_play id_question pass time2answer date_time_submission avatarname deviceid grade',
  },
  wallets: {
    name: 'chmwalletscoretbl',
    mode: 'chm_',
    kind: 'Walletscore',
    api: 'txvzqchmwalletscore',
    sent: 'avatarname deviceid score datetime_lastupdated',
  },
} as const satisfies Record<string, Table>;

export const PRACTICE = {
  plays: {
    name: 'prmgameplaytbl',
    mode: 'prm_',
    kind: 'Gameplay',
    api: 'txvzqprmgameplay',
    sent: 'avatarname deviceid grade id_game_play id_game start_time',
  },
  answers: {
    name: 'prmgameplaydetailtbl',
    mode: 'prm_',
    kind: 'Assessment',
    api: 'txvzqprmgameplaydetail',
    sent: 'avatarname deviceid grade id_game_play id_question pass time2answer attempts date_time_submission',
  },
  interactions: {
    name: 'prminteracteventtbl',
    mode: 'prm_',
    kind: 'InteractEvent',
    api: 'txvzqprmtavrinevents',
    sent: 'avatarname deviceid id_game_play id_question date_time_event event_type res_id',
    form: tavrinEvent,
  },
} as const satisfies Record<string, Table>;

/** An interaction as the learning platform behind the backend reads it. */
export function tavrinEvent({ objid, id_game_play, id_question, date_time_event, event_type, res_id, ...child }: Sent) {
  const edata = { tavrin: { type: event_type, id: res_id } };
  return { tavrin_eventid: 'OE_INTERACT', objid, id_game_play, id_question, date_time_event, edata, ...child };
}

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

/**
 * The statements that make the tables of each edition. A new column is a new step at the end, such as
 * 'ALTER TABLE prmgameplaytbl ADD COLUMN place TEXT'.
 */
export const STEPS = {
  juniors: [...CHALLENGE_TABLES, ...PRACTICE_TABLES],
  seniors: [...PRACTICE_TABLES],
};
