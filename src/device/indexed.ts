// The browser's own databases (IndexedDB). Each has one table of the same name, with values by their keys.

/** Milliseconds without any answer after which all requests are given up. On some phones the databases never answer. */
const PATIENCE = 5000;

/** Rejects the requests that wait for an answer. */
const waiting = new Set<(late: Error) => void>();
let patience: ReturnType<typeof setTimeout>;

/** Returns a function that opens a table at its first call. A table that takes too long rejects all calls until it is open. */
export function openTable(name: string): () => Promise<IDBDatabase> {
  let table: Promise<IDBDatabase> | undefined;
  return () => {
    if (!table) {
      const opening = open(name);
      table = inTime(opening);
      // After a failure, the next call opens the table again.
      const forget = () => {
        table = undefined;
      };
      opening.then(database => {
        table = opening;
        // The browser closes a table when its storage fails.
        database.onclose = forget;
      }, forget);
    }
    return table;
  };
}

function open(name: string) {
  const request = indexedDB.open(name);
  request.onupgradeneeded = () => request.result.createObjectStore(name);
  return outcome(request);
}

/** Hands the entries of a table from an older version to `take`, and then deletes the table. */
export async function takeAll<Value>(name: string, take: (entries: [string, Value][]) => Promise<unknown>) {
  const known = await inTime(indexedDB.databases());
  if (!known.some(database => database.name === name)) return;
  const database = await openTable(name)();
  const table = database.transaction(name).objectStore(name);
  const [keys, values] = await Promise.all([answer(table.getAllKeys()), answer<Value[]>(table.getAll())]);
  await take(keys.map((key, i) => [String(key), values[i]]));
  database.close();
  indexedDB.deleteDatabase(name);
}

export const answer = <Result>(request: IDBRequest<Result>) => inTime(outcome(request));

const outcome = <Result>(request: IDBRequest<Result>) =>
  new Promise<Result>((answered, refused) => {
    request.onsuccess = () => answered(request.result);
    request.onerror = () => refused(request.error);
  });

/** Waits for a request, but not for ever. */
const inTime = <Result>(awaited: Promise<Result>) =>
  new Promise<Result>((answered, refused) => {
    if (!waiting.size) signOfLife();
    waiting.add(refused);
    void awaited.then(answered, refused).then(() => {
      waiting.delete(refused);
      signOfLife();
    });
  });

/** Restarts the time that requests may wait. Called at every answer: a database that answers any request is only slow. */
export function signOfLife() {
  clearTimeout(patience);
  patience = setTimeout(giveUp, PATIENCE);
}

function giveUp() {
  for (const refuse of waiting) refuse(new Error('The database does not answer'));
  waiting.clear();
}
