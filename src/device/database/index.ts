// The SQLite databases, as the page uses them. Statements run in a worker, in the order in which they are issued.
import type { Message, Outcome, Request, Statement, Value } from './worker';

export type { Statement, Value };

export interface Database {
  run(sql: string, values?: readonly Value[]): Promise<{ lastId: number; changes: number }>;
  all<Row>(sql: string, values?: readonly Value[]): Promise<Row[]>;
  /** Runs all statements as one transaction, or none of them. Resolves to the number of rows changed. */
  batch(statements: readonly Statement[]): Promise<number>;
  /** Brings the tables up to date. The first statement does so by itself. */
  update(): Promise<void>;
}

interface Waiting {
  resolve(outcomes: Outcome[]): void;
  reject(error: Error): void;
}

const waiting = new Map<number, Waiting>();
let worker: Worker | undefined;
let lastRequest = 0;
let whenTaken: (() => void) | undefined;
let taken: Error | undefined;
let whenRefused: (() => void) | undefined;

/**
 * Calls the listener when another window takes the databases: they belong to the window that was opened last. From then on
 * every statement fails here, until the page is reloaded and takes them back.
 */
export function onOpenedElsewhere(listener: () => void) {
  whenTaken = listener;
}

/** Calls the listener when the phone stores no files. The databases are then lost when the app closes. */
export function onRefused(listener: () => void) {
  whenRefused = listener;
}

function failAll(error: Error) {
  for (const { reject } of waiting.values()) reject(error);
  waiting.clear();
}

function hear(message: Message) {
  switch (message.type) {
    case 'done':
      waiting.get(message.id)?.resolve(message.outcomes);
      waiting.delete(message.id);
      break;
    case 'failed':
      waiting.get(message.id)?.reject(new Error(message.message));
      waiting.delete(message.id);
      break;
    case 'taken':
      taken = new Error('The app has been opened in another window.');
      failAll(taken);
      whenTaken?.();
      break;
    case 'refused':
      console.warn('Records are kept for this run only:', message.message);
      whenRefused?.();
  }
}

function startWorker() {
  const started = new Worker(new URL('./worker.ts', import.meta.url), { type: 'module', name: 'database' });
  started.onmessage = ({ data }: MessageEvent<Message>) => hear(data);
  // The worker could not start. Waiting statements fail, and the next one starts it again.
  started.onerror = event => {
    started.terminate();
    worker = undefined;
    failAll(new Error(event.message || 'The database could not be started.'));
  };
  return started;
}

function ask(asked: Omit<Request, 'id'>): Promise<Outcome[]> {
  if (taken) return Promise.reject(taken);
  worker ??= startWorker();
  const request: Request = { id: ++lastRequest, ...asked };
  worker.postMessage(request);
  return new Promise((resolve, reject) => waiting.set(request.id, { resolve, reject }));
}

/**
 * Opens a database, or creates it. `steps` are the statements that have built its tables, from the first release on. Each phone
 * runs those that it has not run yet. So never change a released step: add a new one at the end.
 */
export function openDatabase(database: string, steps: readonly string[] = []): Database {
  const issue = (statements: readonly Statement[]) => ask({ database, steps, statements });
  return {
    async run(sql, values) {
      const [{ lastId, changes }] = await issue([{ sql, values }]);
      return { lastId, changes };
    },
    async all<Row>(sql: string, values?: readonly Value[]) {
      const [{ rows }] = await issue([{ sql, values }]);
      return rows as Row[];
    },
    async batch(statements) {
      const outcomes = await issue(statements);
      return outcomes.reduce((sum, { changes }) => sum + changes, 0);
    },
    async update() {
      await issue([]);
    },
  };
}

export async function deleteDatabase(database: string): Promise<void> {
  await ask({ database, steps: [], statements: null });
}
