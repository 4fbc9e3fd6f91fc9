// The rows of one table, from the moment they are saved until the backend has taken them.
import { refusedRowsKey } from '../app/backend';
import { device } from '../device';
import type { Database, Statement } from '../device/database';
import type { Edition } from './editions';
import { deleted, fetched, namesOf } from './log';
import { postRows } from './sender';
import type { Store } from './store';
import type { Row, Sent, Table } from './tables';

/** The changed rows for which a statement has room on a full phone. */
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

const LETTERS = 'abcdefghijklmnopqrstuvwxyz0123456789';

export function newPlayId({ prefix }: Edition): string {
  return prefix + Array.from({ length: 12 }, () => LETTERS[Math.floor(Math.random() * LETTERS.length)]).join('');
}

export class Rows<Saved extends object> {
  readonly names: ReturnType<typeof namesOf>;
  private readonly columns: readonly string[];
  private isSending = false;

  constructor(
    readonly store: Store,
    readonly table: Table,
    private readonly edition: Edition,
  ) {
    this.names = namesOf(table);
    this.columns = table.sent.split(' ');
  }

  /** Saves what the table has columns for. Returns false when a value is the empty text. */
  save(record: Saved): boolean {
    const { store, table, columns, names, edition } = this;
    const row: Row = Object.fromEntries(Object.entries(record).filter(([column]) => columns.includes(column)));
    if (columns.includes('grade')) {
      console.log('grade', edition.name);
      row.grade = edition.grade;
    }
    if (!store.accepts(names.save, Object.values(row))) return false;
    store.insert(names.save, table.name, row);
    return true;
  }

  /** Saves a new game play. Returns its id, which all its answers carry, or the empty text when it was refused. */
  begin(play: Saved): string {
    const id_game_play = newPlayId(this.edition);
    return this.save({ ...play, id_game_play }) ? id_game_play : '';
  }

  /** The rows that wait to be sent, or nothing when they cannot be read. */
  waiting(): Promise<Sent[] | undefined> {
    const sql = `SELECT id AS objid, ${this.columns.join(', ')} FROM ${this.table.name} WHERE synced = 0`;
    return this.store.perform(fetched<Sent>(this.names.fetch), database => database.all(sql));
  }

  /** Posts all waiting rows. Rows that are saved meanwhile wait for the next time. */
  async send() {
    if (this.isSending) return;
    this.isSending = true;
    await this.post((await this.waiting()) ?? []);
    this.isSending = false;
  }

  /** Posts these rows and deletes those that the backend has taken. */
  async post(rows: readonly Sent[]) {
    const { store, table, names, edition } = this;
    store.log.debug(`Enter ${names.post}`);
    if (!rows.length) return;
    const sent = table.form ? rows.map(table.form) : rows;
    const isRefused = await postRows(edition, table.api, sent, taken => this.deleteByIds(taken));
    if (isRefused) device.store.set(refusedRowsKey(edition.grade), 'true');
  }

  deleteByIds(ids: readonly number[]) {
    const statements = withIds(`DELETE FROM ${this.table.name}`, ids);
    void this.store.perform(deleted(this.names.deleteByIds), database => runEach(database, statements));
  }
}

/** Runs each statement by itself, since a full phone has no room for all at once. Resolves to the number of changed rows. */
async function runEach(database: Database, statements: readonly Statement[]): Promise<number> {
  const outcomes = await Promise.all(statements.map(({ sql, values }) => database.run(sql, values)));
  return outcomes.reduce((sum, { changes }) => sum + changes, 0);
}
