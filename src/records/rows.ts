// The rows of one table, from their saving until the backend has taken them.
import type { Statement, Value } from '../device/database';
import { send } from './sender';
import type { Row } from './store';
import type { Table } from './tables';
import type { TelemetryStore } from './telemetryStore';

export type Sent = Row & { objid: number };

/** On a full phone a statement has room for the changes in some hundred rows. */
const IDS_AT_ONCE = 250;

/** A statement on the rows with these ids, repeated where the list is long. */
export function withIds(statement: string, ids: readonly number[]): Statement[] {
  const statements: Statement[] = [];
  for (let start = 0; start === 0 || start < ids.length; start += IDS_AT_ONCE) {
    const values = ids.slice(start, start + IDS_AT_ONCE);
    statements.push({ sql: `${statement} WHERE id IN (${values.map(() => '?').join(',')})`, values });
  }
  return statements;
}

/** What callers outside know by another name does not need its object. */
export class Rows<Saved extends object> {
  private isSending = false;
  private readonly columns: readonly string[];

  constructor(
    readonly store: TelemetryStore,
    readonly table: Table,
  ) {
    this.columns = table.sent.split(' ');
  }

  /** How the log calls an operation, as "prm_deleteGameplayRecordsByIds". */
  readonly named = (before: string, after = '') => `${this.table.mode}${before}${this.table.kind}${after}`;

  /** False when a value is missing. */
  readonly save = (record: Saved): false | undefined => {
    const { store, columns, table } = this;
    const operation = this.named('save');
    const given = Object.entries(record).filter(([field]) => columns.includes(field)) as [string, Value][];
    const row = Object.fromEntries(given);
    if (columns.includes('grade')) row.grade = store.editionMarker();
    if (!store.accepts(operation, row, Object.keys(row))) return false;
    const fields = Object.keys(row);
    const sql = `INSERT INTO ${table.name} (${fields.join(', ')}) VALUES (${fields.map(() => '?').join(',')})`;
    const shown = given.map(([, value]) => value);
    void store.perform(
      operation,
      database => database.run(sql, Object.values(row)),
      ({ lastId, changes }) => [
        `${operation}: success`,
        ...(table.kind === 'InteractEvent'
          ? []
          : [`resultSet.insertId: ${lastId}`, `resultSet.rowsAffected: ${changes}`]),
      ],
      `. objData: ${shown.slice(0, 7).join(', ')}`,
    );
  };

  /** Saves a new game play. Answers at once with its id, which all its answers carry. */
  readonly begin = (play: Saved): string | false => {
    const id_game_play = this.store.createGameplayId();
    return this.save({ ...play, id_game_play }) ?? id_game_play;
  };

  /** All that wait; nothing when they cannot be read. */
  waiting() {
    const operation = this.named('fetchUnsynced', 'Records');
    const sql = `SELECT id AS objid, ${this.columns.join(', ')} FROM ${this.table.name} WHERE synced = 0`;
    const list = ['Gameplay', 'Walletscore'].includes(this.table.kind) ? `${operation}: arrObjs` : 'arrObjs';
    return this.store.perform(
      operation,
      database => database.all<Sent>(sql),
      rows => [`${operation}: success. Number of records:${rows.length}`, `${list}: ${JSON.stringify(rows)}`],
    );
  }

  /** Posts all that wait. What comes while they are under way waits for the next time. */
  async sync() {
    if (this.isSending) return;
    this.isSending = true;
    await this.post((await this.waiting()) ?? []);
    this.isSending = false;
  }

  /** Clears what the backend has taken. */
  readonly post = async (rows: readonly Sent[]) => {
    const { store, table } = this;
    store.debug(`Enter ${this.named('fetchUnsynced', 'Records_cbf')}`);
    if (!rows.length) return;
    const sent = table.kind === 'InteractEvent' ? rows.map(tavrinEvent) : rows;
    const taken = await send(store.description, table.api, sent);
    if (taken.length) this.deleteByIds(taken);
  };

  readonly deleteByIds = (ids: readonly number[]) => {
    this.delete(this.named('delete', 'RecordsByIds'), withIds(`DELETE FROM ${this.table.name}`, ids));
  };

  /** Each statement by itself. */
  delete(operation: string, statements: readonly Statement[]) {
    void this.store.perform(
      operation,
      database => Promise.all(statements.map(({ sql, values }) => database.run(sql, values))),
      outcomes => {
        const count = outcomes.reduce((sum, { changes }) => sum + changes, 0);
        return [`${operation}: success. resultSet.rowsAffected: ${count}`];
      },
    );
  }
}

/** An interaction as the learning platform behind the backend reads it. */
function tavrinEvent({ objid, id_game_play, id_question, date_time_event, event_type, res_id, ...child }: Sent) {
  const edata = { tavrin: { type: event_type, id: res_id } };
  return { tavrin_eventid: 'OE_INTERACT', objid, id_game_play, id_question, date_time_event, edata, ...child };
}
