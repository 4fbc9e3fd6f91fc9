// Keeps the SQLite databases in the phone's private files, off the page's thread.
import init, { type Database as Connection, type SAHPoolUtil, type Sqlite3Static } from '@sqlite.org/sqlite-wasm';
import { isDamaged, repair } from './repair';
import { fakeStorageTest, holdsRecords, reserveSpace } from './reserve';
import { update } from './update';

export type Value = string | number | null | undefined;

export interface Statement {
  sql: string;
  values?: readonly Value[];
}

export interface Outcome {
  rows: unknown[];
  lastId: number;
  changes: number;
}

/** All statements of a request run in one transaction; null deletes the database. */
export interface Request {
  id: number;
  database: string;
  steps: readonly string[];
  statements: readonly Statement[] | null;
}

export type Message =
  | { type: 'done'; id: number; outcomes: Outcome[] }
  | { type: 'failed'; id: number; message: string }
  | { type: 'taken' }
  | { type: 'refused'; message: string };

/** The place where the databases are: files or memory. */
interface Storage {
  /** Opens a database and brings its tables up to date. */
  connect(file: string, steps: readonly string[]): Connection;
  remove(file: string): void;
}

/** Enough for nine databases, each with its log, and some for SQLite's own use. */
const FILES = 20;
const FOLDER = 'records';
const RETRIES = 50;
/** Milliseconds after which the first screen has read what it needs. */
const FIRST_READS = 5000;

const report = (message: Message) => self.postMessage(message);
const pause = (milliseconds: number) => new Promise(resume => setTimeout(resume, milliseconds));
const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));

/** Takes the files from the window that has them, and tells that window. Only one can have them open. */
function takeFromOtherWindows(): Promise<void> {
  return new Promise((taken, refused) => {
    const holdForever = () => {
      taken();
      return new Promise<never>(() => {});
    };
    if (!navigator.locks) return refused(new Error('no locks'));
    navigator.locks.request('records', { steal: true }, holdForever).catch(error => {
      // A browser that may store nothing refuses locks as well.
      if (error.name !== 'AbortError') return refused(error);
      report({ type: 'taken' });
      // Statements that the page sends before it hears this are still run.
      setTimeout(() => self.close(), 50);
    });
  });
}

/** Keeps databases in memory until the app closes, and lets the child be told. */
function inMemory(sqlite: Sqlite3Static, reason: unknown): Storage['connect'] {
  report({ type: 'refused', message: messageOf(reason) });
  return (_, steps) => {
    const connection = new sqlite.oo1.DB(':memory:');
    update(connection, steps);
    return connection;
  };
}

function filesIn(pool: SAHPoolUtil, sqlite: Sqlite3Static): Storage {
  /** Opens a file for this connection alone, which its write-ahead log needs. The log makes saving five times as fast. */
  function open(file: string) {
    const connection = new pool.OpfsSAHPoolDb(file);
    connection.exec('PRAGMA locking_mode = exclusive');
    return connection;
  }

  function remove(file: string) {
    pool.unlink(`${file}-wal`);
    pool.unlink(file);
  }

  function connectFile(file: string, steps: readonly string[]) {
    const connection = open(file);
    try {
      if (isDamaged(connection, sqlite)) repair(connection, sqlite);
      // A short log starts again from its beginning before its file has to grow.
      connection.exec('PRAGMA journal_mode = wal; PRAGMA wal_autocheckpoint = 10');
      update(connection, steps);
      return connection;
    } catch (error) {
      // An open connection would block the file for the next try.
      connection.close();
      throw error;
    }
  }

  /** Opens a database. A new one that cannot be created is kept in memory. A known one has records and must open. */
  function connect(file: string, steps: readonly string[]) {
    const isKnown = pool.getFileNames().includes(file);
    try {
      return connectFile(file, steps);
    } catch (error) {
      if (isKnown) throw error;
      remove(file);
      return inMemory(sqlite, error)(file, steps);
    }
  }
  return { connect, remove };
}

async function openFiles(sqlite: Sqlite3Static): Promise<Storage> {
  await takeFromOtherWindows();
  const options = {
    directory: `/${FOLDER}`,
    // Without this a failed start deletes every database.
    preserveOnInitFailure: true,
    forceReinitIfPreviouslyFailed: true,
  };
  for (let tries = 0; ; tries++) {
    try {
      fakeStorageTest();
      const pool = await sqlite.installOpfsSAHPoolVfs(options);
      // With fewer files, some databases still have theirs.
      await pool.reserveMinimumCapacity(FILES).catch(error => console.warn('No room for more databases:', error));
      return filesIn(pool, sqlite);
    } catch (error) {
      // The window that had them, or this page before its reload, may still be closing its files. A busy phone may fail as well.
      if (tries === RETRIES) throw error;
      await pause(100);
    }
  }
}

async function start() {
  const sqlite = await init();
  const storage = await openFiles(sqlite).catch(async (error): Promise<Storage> => {
    // A child whose records are there but cannot be opened now must not be taken for a new one.
    if (await holdsRecords(FOLDER)) throw error;
    return { connect: inMemory(sqlite, error), remove: () => {} };
  });
  const connections = new Map<string, Connection>();

  function connection(database: string, steps: readonly string[]) {
    const known = connections.get(database);
    if (known) return known;
    const opened = storage.connect(`/${database}`, steps);
    connections.set(database, opened);
    setTimeout(() => opened.isOpen() && reserveSpace(opened), FIRST_READS);
    return opened;
  }

  function remove(database: string) {
    connections.get(database)?.close();
    connections.delete(database);
    storage.remove(`/${database}`);
  }

  function run(on: Connection, { sql, values = [] }: Statement): Outcome {
    const bind = values.length ? values.map(value => value ?? null) : undefined;
    const rows = on.exec({ sql, bind, rowMode: 'object', returnValue: 'resultRows' });
    return { rows, lastId: Number(sqlite.capi.sqlite3_last_insert_rowid(on)), changes: Number(on.changes()) };
  }

  return ({ database, steps, statements }: Request): Outcome[] => {
    if (!statements) {
      remove(database);
      return [];
    }
    const on = connection(database, steps);
    if (!statements.length) update(on, steps);
    const runAll = () => statements.map(statement => run(on, statement));
    return statements.length > 1 ? on.transaction(runAll) : runAll();
  };
}

const started = start();
// Tells the page that the start has failed, so that it starts another worker.
started.catch(reportError);

// Requests are answered one after another, in their order.
self.onmessage = async ({ data: request }: MessageEvent<Request>) => {
  try {
    const answer = await started;
    report({ type: 'done', id: request.id, outcomes: answer(request) });
  } catch (error) {
    report({ type: 'failed', id: request.id, message: messageOf(error) });
  }
};
