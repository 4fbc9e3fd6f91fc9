// A database on the phone that logs what happens to it. It opens itself at its first use. It does its work in the order of the
// calls, and no caller has to wait.
import { type Database, deleteDatabase, openDatabase, type Value } from '../device/database';
import { type Entry, inserted, Log } from './log';
import type { Row } from './tables';

export class Store {
  readonly log: Log;
  /** Null once the store was deleted: it then stays closed until `open` is called. */
  private database?: Database | null;
  /** The log's name for `open`. */
  protected readonly opening: string = 'initialiseDS';

  constructor(
    label: string,
    readonly databaseName: string,
    /** The statements that make the tables. */
    private readonly steps: readonly string[],
  ) {
    this.log = new Log(label);
  }

  open() {
    const { log } = this;
    log.debug(`Enter ${this.opening}`);
    this.database = openDatabase(this.databaseName, this.steps);
    // The first read tells whether the file can be used.
    this.database.all('PRAGMA schema_version').then(
      () => log.debug('initialiseDS: openDatabase success'),
      (error: Error) => log.error(`initialiseDS: openDatabase failed: ${error.message}`),
    );
    this.createTables();
    log.debug('Exit initialiseDS');
  }

  delete() {
    const { log } = this;
    log.debug('Enter deleteDS');
    this.database = null;
    deleteDatabase(this.databaseName).then(
      () => log.debug('deleteDS: success'),
      (error: Error) => log.error(`deleteDS: failed: ${error.message}`),
    );
    log.debug('Exit deleteDS');
  }

  createTables() {
    void this.perform('createTables', database => database.update());
  }

  /** Removes all tables. `createTables` makes them again. */
  dropTables() {
    const tables = this.steps.flatMap(step => step.match(/(?<=CREATE TABLE IF NOT EXISTS )\w+/) ?? []);
    const drops = tables.map(table => ({ sql: `DROP TABLE IF EXISTS ${table}` }));
    void this.perform('dropTables', database => database.batch([...drops, { sql: 'PRAGMA user_version = 0' }]));
  }

  /** Does some work in the database and logs it. Resolves to its result, or to nothing when it fails. */
  perform<Result>(
    entry: string | Entry<Result>,
    work: (database: Database) => Promise<Result>,
  ): Promise<Result | undefined> {
    if (this.database === undefined) this.open();
    const { database } = this;
    return this.log.follow(typeof entry === 'string' ? { operation: entry } : entry, () =>
      database ? work(database) : Promise.reject(new Error('The database is closed.')),
    );
  }

  insert(operation: string, table: string, row: Row) {
    const places = Object.keys(row).map(() => '?');
    const sql = `INSERT INTO ${table} (${Object.keys(row).join(', ')}) VALUES (${places.join(',')})`;
    void this.perform(inserted(operation, row), database => database.run(sql, Object.values(row)));
  }

  /** Refuses and logs an operation when one of its values is the empty text. */
  accepts(operation: string, values: readonly Value[]): boolean {
    const isComplete = !values.includes('');
    if (!isComplete) this.log.error(`ERROR: ${operation}: values for one or more input parameters are missing.`);
    return isComplete;
  }
}
