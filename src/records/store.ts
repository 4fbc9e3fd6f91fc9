// A local database as every store keeps it. It opens itself at its first use. What is asked of it happens later, in the order of the
// asking, and the log tells how it went: nobody need wait.
import { type Database, deleteDatabase, openDatabase, type Value } from '../device/database';

export type Row = Record<string, Value>;

export class Store {
  debugalerts = false;
  erroralerts = true;
  /** Null once it was deleted: then it stays closed until `initializeDS` is called. */
  private database?: Database | null;
  /** The log's name for its opening. */
  protected readonly opening: string = 'initialiseDS';

  /** Log lines open with the label. The steps make the tables. */
  constructor(
    readonly label: string,
    readonly databasename: string,
    private readonly steps: readonly string[],
  ) {}

  initializeDS(): true {
    this.debug(`Enter ${this.opening}`);
    this.database = openDatabase(this.databasename, this.steps);
    // The first look into the file tells whether it can be used.
    this.database.all('PRAGMA schema_version').then(
      () => this.debug('initialiseDS: openDatabase success'),
      (error: Error) => this.error(`initialiseDS: openDatabase failed: ${error.message}`),
    );
    this.createTables();
    this.debug('Exit initialiseDS');
    return true;
  }

  deleteDS() {
    this.debug('Enter deleteDS');
    this.database = null;
    deleteDatabase(this.databasename).then(
      () => this.debug('deleteDS: success'),
      (error: Error) => this.error(`deleteDS: failed: ${error.message}`),
    );
    this.debug('Exit deleteDS');
  }

  createTables(): true {
    void this.perform('createTables', database => database.update());
    return true;
  }

  /** They can be made anew, from the first step on. */
  dropTables(): true {
    const tables = this.steps.flatMap(step => step.match(/(?<=CREATE TABLE IF NOT EXISTS )\w+/) ?? []);
    const drops = tables.map(table => ({ sql: `DROP TABLE IF EXISTS ${table}` }));
    void this.perform('dropTables', database => database.batch([...drops, { sql: 'PRAGMA user_version = 0' }]));
    return true;
  }

  /** Resolves to what the work has brought, or to nothing when it failed. `tell` gives the log lines of its success. */
  async perform<Result>(
    operation: string,
    work: (database: Database) => Promise<Result>,
    tell: (result: Result) => readonly string[] = () => [`${operation}: success`],
    details = '',
  ): Promise<Result | undefined> {
    if (this.database === undefined) this.initializeDS();
    this.debug(`Enter ${operation}${details}`);
    const working = this.database ? work(this.database) : Promise.reject(new Error('The database is closed.'));
    this.debug(`Exit ${operation}`);
    try {
      const result = await working;
      if (this.debugalerts) for (const line of tell(result)) this.debug(line);
      return result;
    } catch (error) {
      this.error(`${operation}: failed${(error as Error).message}`);
    }
  }

  /** False, and a line in the log, when a required value is the empty text. */
  accepts(operation: string, record: Row, required: readonly string[]) {
    const isComplete = required.every(field => record[field] !== '');
    if (!isComplete) this.error(`ERROR: ${operation}: values for one or more input parameters are missing.`);
    return isComplete;
  }

  debug(line: string) {
    if (this.debugalerts) console.log(`${this.label}: ${line}`);
  }

  error(line: string) {
    if (this.erroralerts) console.error(`${this.label}: ${line}`);
  }
}
