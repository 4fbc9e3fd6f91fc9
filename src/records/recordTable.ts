// The operations on one table of telemetry rows, from saving a row to clearing it once the backend has it.
import type { Statement } from '../device/database';
import type { Row } from './store';
import type { Table } from './tables';
import type { TelemetryStore } from './telemetryStore';

export type Sent = Row & { objid: number };

/** SQLite takes some 32,000 values in one statement. */
const IDS_AT_ONCE = 10_000;

/** A statement on the rows with these ids, repeated where the list is long. */
function withIds(statement: string, ids: readonly number[]): Statement[] {
  const statements: Statement[] = [];
  for (let start = 0; start === 0 || start < ids.length; start += IDS_AT_ONCE) {
    const values = ids.slice(start, start + IDS_AT_ONCE);
    statements.push({ sql: `${statement} WHERE id IN (${values.map(() => '?').join(',')})`, values });
  }
  return statements;
}

/** How the operations on a table are called. */
const namesOf = <Mode extends string, Kind extends string>(mode: Mode, kind: Kind) =>
  ({
    save: `${mode}save${kind}`,
    fetch: `${mode}fetchUnsynced${kind}Records`,
    post: `${mode}fetchUnsynced${kind}Records_cbf`,
    markSynced: `${mode}markSynced${kind}Records`,
    deleteSynced: `${mode}deleteSynced${kind}Records`,
    deleteByIds: `${mode}delete${kind}RecordsByIds`,
  }) as const;

export class RecordTable {
  /** Counts the clearings: rows that were read before one may be gone. */
  private cleared = 0;
  private readonly names;
  private readonly fields;

  constructor(
    private readonly store: TelemetryStore,
    readonly table: Table,
  ) {
    this.names = namesOf(table.mode, table.kind);
    this.fields = table.record.split(' ');
  }

  /** False when a value is missing. A new game play is answered with its id, before its row is stored. */
  save(record: Row): string | false | undefined {
    const { store, fields, table } = this;
    const row: Row = Object.fromEntries(fields.map(field => [field, record[field]]));
    if (table.sent.includes('grade')) row.grade = store.editionMarker();
    if (!store.accepts(this.names.save, record, fields)) return false;
    const id = table.kind === 'Gameplay' ? store.createGameplayId() : undefined;
    if (id) row.id_game_play = id;
    const shown = fields.slice(0, 7).filter(field => field !== 'access_token');
    store.insert(
      this.names.save,
      table.name,
      row,
      shown.map(field => record[field]),
    );
    return id;
  }

  fetch(callback: (rows: Sent[]) => void) {
    const { name, sent } = this.table;
    const columns = sent.split(' ').join(', ');
    this.store.select(this.names.fetch, `SELECT id AS objid, ${columns} FROM ${name} WHERE synced = 0`, callback);
  }

  post(rows: readonly Sent[]) {
    this.store.debug(`Enter ${this.names.post}`);
    const isEvent = this.table.kind === 'InteractEvent';
    if (rows.length) this.store.sender.invokeRESTAPI(this.table.api, isEvent ? rows.map(tavrinEvent) : rows);
  }

  /** Posts all rows that wait. */
  sync() {
    const { cleared } = this;
    this.fetch(rows => cleared === this.cleared && this.post(rows));
  }

  markSynced(ids: readonly number[]): true | undefined {
    const { store } = this;
    const operation = this.names.markSynced;
    const statements = withIds(`UPDATE ${this.table.name} SET synced = 1`, ids);
    store.debug(`Enter ${operation}. ids:${ids}  query: ${statements[0].sql}`);
    if (!ids.length) {
      store.debug("Empty list of 'id's. No action performed.");
      return true;
    }
    store.change(operation, statements);
    store.debug(`Exit ${operation}`);
  }

  deleteSynced() {
    this.store.remove(this.names.deleteSynced, [{ sql: `DELETE FROM ${this.table.name} WHERE synced = 1` }]);
  }

  deleteByIds(ids: readonly number[]) {
    this.cleared++;
    this.store.remove(this.names.deleteByIds, withIds(`DELETE FROM ${this.table.name}`, ids));
  }

  /** The operations under the names that belong to this table. */
  named() {
    const { names } = this;
    return {
      [names.save]: (record: Row) => this.save(record),
      [names.fetch]: (callback: (rows: Sent[]) => void) => this.fetch(callback),
      [names.post]: (rows: readonly Sent[]) => this.post(rows),
      [names.markSynced]: (ids: readonly number[]) => this.markSynced(ids),
      [names.deleteSynced]: () => this.deleteSynced(),
      [names.deleteByIds]: (ids: readonly number[]) => this.deleteByIds(ids),
    };
  }
}

/** An interaction as the learning platform behind the backend reads it. */
function tavrinEvent({ objid, id_game_play, id_question, date_time_event, event_type, res_id, ...child }: Sent) {
  const edata = { tavrin: { type: event_type, id: res_id } };
  return { tavrin_eventid: 'OE_INTERACT', objid, id_game_play, id_question, date_time_event, edata, ...child };
}

type Words<Text extends string> = Text extends `${infer First} ${infer Rest}` ? First | Words<Rest> : Text;
type Names<T extends Table> = ReturnType<typeof namesOf<T['mode'], T['kind']>>;
type Saved<T extends Table> = T['kind'] extends 'Gameplay' ? string | false : false | undefined;

export type Operations<T extends Table> = {
  [One in T as Names<One>['save']]: (record: Row & Record<Words<One['record']>, Row[string]>) => Saved<One>;
} & Record<Names<T>['fetch'], (callback: (rows: Sent[]) => void) => void> &
  Record<Names<T>['post'], (rows: readonly Sent[]) => void> &
  Record<Names<T>['markSynced'], (ids: readonly number[]) => true | undefined> &
  Record<Names<T>['deleteSynced'], () => void> &
  Record<Names<T>['deleteByIds'], (ids: readonly number[]) => void>;
