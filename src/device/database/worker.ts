// Keeps the SQLite databases in the phone's private files, off the page's thread.
import init, { type Database as Connection, type SAHPoolUtil, type Sqlite3Static } from '@sqlite.org/sqlite-wasm';
import { isDamaged, remains } from './repair';
import { holdsRecords, skipTrial, takeRoom } from './room';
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

interface Place {
  /** Its tables are up to date. */
  connect(file: string, steps: readonly string[]): Connection;
  remove(file: string): void;
}

// Nine databases, each with its log, and some for SQLite's own use.
const FILES = 20;
const FOLDER = 'records';
const LOCKED_RETRIES = 50;
/** After so long the first screen has what it asked for. */
const CALM = 5000;

const tell = (message: Message) => self.postMessage(message);
const pause = (milliseconds: number) => new Promise(resume => setTimeout(resume, milliseconds));
const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));

/** The files can be open in one window only: the one opened last takes them, and the other is told. */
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
      tell({ type: 'taken' });
      // What the page asks for until it hears this is still done.
      setTimeout(() => self.close(), 50);
    });
  });
}

/** For the run only, which the child is told. */
function inMemory(sqlite: Sqlite3Static, reason: unknown): Place['connect'] {
  tell({ type: 'refused', message: messageOf(reason) });
  return (_, steps) => {
    const connection = new sqlite.oo1.DB(':memory:');
    update(connection, steps);
    return connection;
  };
}

function filesIn(pool: SAHPoolUtil, sqlite: Sqlite3Static): Place {
  /** A write-ahead log makes a save five times as quick, and needs the file for itself here. */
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
    let connection = open(file);
    try {
      if (isDamaged(connection, sqlite)) {
        const statements = remains(connection);
        connection.close();
        remove(file);
        connection = open(file);
        connection.transaction(() => statements.forEach(statement => void connection.exec(statement)));
      }
      // A short log begins anew before it outgrows its file.
      connection.exec('PRAGMA journal_mode = wal; PRAGMA wal_autocheckpoint = 10');
      update(connection, steps);
      return connection;
    } catch (error) {
      // It would keep the file from the next try.
      connection.close();
      throw error;
    }
  }

  /** Only a database that has never been there may be missing. */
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

async function openFiles(sqlite: Sqlite3Static): Promise<Place> {
  await takeFromOtherWindows();
  const options = {
    directory: `/${FOLDER}`,
    // Without this a failed start deletes every database.
    preserveOnInitFailure: true,
    forceReinitIfPreviouslyFailed: true,
  };
  for (let tries = 0; ; tries++) {
    try {
      skipTrial();
      const pool = await sqlite.installOpfsSAHPoolVfs(options);
      // Fewer files keep fewer databases, but those are kept.
      await pool.reserveMinimumCapacity(FILES).catch(error => console.warn('No room for more databases:', error));
      return filesIn(pool, sqlite);
    } catch (error) {
      // The window that had them, or this page before its reload, is still closing its files.
      const locked = error instanceof DOMException && error.name === 'NoModificationAllowedError';
      if (!locked || tries === LOCKED_RETRIES) throw error;
      await pause(100);
    }
  }
}

async function start() {
  const sqlite = await init();
  const place = await openFiles(sqlite).catch(async (error): Promise<Place> => {
    // A child whose records are there but cannot be opened now must not be taken for a new one.
    if (await holdsRecords(FOLDER)) throw error;
    return { connect: inMemory(sqlite, error), remove: () => {} };
  });
  const connections = new Map<string, Connection>();

  function connection(database: string, steps: readonly string[]) {
    const known = connections.get(database);
    if (known) return known;
    const opened = place.connect(`/${database}`, steps);
    connections.set(database, opened);
    setTimeout(() => opened.isOpen() && takeRoom(opened), CALM);
    return opened;
  }

  function remove(database: string) {
    connections.get(database)?.close();
    connections.delete(database);
    place.remove(`/${database}`);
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
// The page hears of a start that failed, and begins another one.
started.catch(reportError);

// Requests wait for the start in their order, and each then runs to its end.
self.onmessage = async ({ data: request }: MessageEvent<Request>) => {
  try {
    const answer = await started;
    tell({ type: 'done', id: request.id, outcomes: answer(request) });
  } catch (error) {
    tell({ type: 'failed', id: request.id, message: messageOf(error) });
  }
};
