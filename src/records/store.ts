// A local database as every store keeps it: statements are issued without waiting, and their outcome only reaches the log.
import { type Database, deleteDatabase, openDatabase, type Statement, type Value } from '../device/database';

export type Row = Record<string, Value>;

/** No log line carries a child's access token. */
const withoutToken = (key: string, value: unknown) => (key === 'access_token' ? undefined : value);

export class Store {
  debugalerts = false;
  erroralerts = true;
  private handler: Database | null = null;

  /** Log lines open with the label. The steps make the tables. */
  constructor(
    readonly label: string,
    readonly databasename: string,
    private readonly steps: readonly string[],
  ) {}

  initializeDS() {
    return this.open('initialiseDS');
  }

  protected open(operation: string): true {
    this.debug(`Enter ${operation}`);
    this.handler = openDatabase(this.databasename, this.steps);
    // The first look into the file tells whether it can be used.
    this.handler.all('PRAGMA schema_version').then(
      () => this.debug('initialiseDS: openDatabase success'),
      (error: Error) => this.error(`initialiseDS: openDatabase failed: ${error.message}`),
    );
    this.createTables();
    this.debug('Exit initialiseDS');
    return true;
  }

  deleteDS() {
    this.debug('Enter deleteDS');
    this.handler = null;
    deleteDatabase(this.databasename).then(
      () => this.debug('deleteDS: success'),
      (error: Error) => this.error(`deleteDS: failed: ${error.message}`),
    );
    this.debug('Exit deleteDS');
  }

  createTables() {
    return this.alter('createTables', database => database.update());
  }

  /** They can be made anew, from the first step on. */
  dropTables() {
    const tables = this.steps.flatMap(step => step.match(/(?<=CREATE TABLE IF NOT EXISTS )\w+/) ?? []);
    const drops = tables.map(table => ({ sql: `DROP TABLE IF EXISTS ${table}` }));
    return this.alter('dropTables', database => database.batch([...drops, { sql: 'PRAGMA user_version = 0' }]));
  }

  private alter(operation: string, change: (database: Database) => Promise<unknown>): true {
    this.debug(`Enter ${operation}`);
    this.perform(operation, change, () => this.debug(`${operation}: success`));
    this.debug(`Exit ${operation}`);
    return true;
  }

  /** False, and a line in the log, when a required value is the empty text. */
  accepts(operation: string, record: Row, required: readonly string[]) {
    const complete = required.every(field => record[field] !== '');
    if (!complete) this.error(`ERROR: ${operation}: values for one or more input parameters are missing.`);
    return complete;
  }

  /** `shown` is what the log tells of the row. */
  insert(operation: string, table: string, row: Row, shown: readonly Value[]) {
    const columns = Object.keys(row);
    const sql = `INSERT INTO ${table} (${columns.join(', ')}) VALUES (${columns.map(() => '?').join(',')})`;
    this.debug(`Enter ${operation}. objData: ${shown.join(', ')}`);
    this.perform(
      operation,
      database => database.run(sql, Object.values(row)),
      ({ lastId, changes }) => {
        this.debug(`${operation}: success`);
        if (operation.endsWith('InteractEvent')) return;
        this.debug(`resultSet.insertId: ${lastId}`);
        this.debug(`resultSet.rowsAffected: ${changes}`);
      },
    );
    this.debug(`Exit ${operation}`);
  }

  select<Found extends Row>(operation: string, sql: string, callback: (rows: Found[]) => void) {
    this.debug(`Enter ${operation}`);
    this.perform(
      operation,
      database => database.all<Found>(sql),
      rows => {
        this.debug(`${operation}: success. Number of records:${rows.length}`);
        const list = /Gameplay|Walletscore/.test(operation) ? `${operation}: arrObjs` : 'arrObjs';
        if (this.debugalerts) this.debug(`${list}: ${JSON.stringify(rows, withoutToken)}`);
        callback(rows);
      },
    );
    this.debug(`Exit ${operation}`);
  }

  remove(operation: string, statements: readonly Statement[]) {
    this.debug(`Enter ${operation}`);
    this.change(operation, statements);
    this.debug(`Exit ${operation}`);
  }

  change(operation: string, statements: readonly Statement[]) {
    this.perform(
      operation,
      database => database.batch(statements),
      changes => this.debug(`${operation}: success. resultSet.rowsAffected: ${changes}`),
    );
  }

  protected perform<Result>(
    operation: string,
    issue: (database: Database) => Promise<Result>,
    done: (result: Result) => void,
  ) {
    const failed = (error: Error) => this.error(`${operation}: failed${error.message}`);
    if (this.handler) issue(this.handler).then(done, failed);
    else failed(new Error('The database is closed.'));
  }

  debug(line: string) {
    if (this.debugalerts) console.log(`${this.label}: ${line}`);
  }

  error(line: string) {
    if (this.erroralerts) console.error(`${this.label}: ${line}`);
  }
}
