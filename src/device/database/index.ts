// The page's side of its SQLite databases. Statements run in a worker, in the order in which they are issued.
import type { Message, Outcome, Request, Statement, Value } from './worker';

export type { Statement, Value };

export interface Database {
  run(sql: string, values?: readonly Value[]): Promise<{ lastId: number; changes: number }>;
  all<Row>(sql: string, values?: readonly Value[]): Promise<Row[]>;
  /** Runs all statements as one transaction, or none of them. Resolves to the number of rows changed. */
  batch(statements: readonly Statement[]): Promise<number>;
  /** Takes the steps that the database lacks. Opening it does so by itself. */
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
 * The databases belong to the window that was opened last. The listener hears when another one takes them; from then
 * on every statement here fails, until the page is loaded anew and takes them back.
 */
export function onOpenedElsewhere(listener: () => void) {
  whenTaken = listener;
}

/** The listener hears when the phone keeps no files: the databases then live for this run only. */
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
  // It could not start: whoever waits is told, and the next statement tries again.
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
 * Opens a database by name, creating it when it is missing. Its tables are told as steps from the first release on: a phone
 * takes those that it lacks before any statement. So a step that was released is never changed; a new one goes to the end.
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
