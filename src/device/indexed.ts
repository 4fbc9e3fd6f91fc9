// The browser's own databases, each with one table of the same name: values by their keys, safe when the app is closed.

/** Milliseconds. Some phones have a database that never answers. One that still answers anybody is only slow. */
const PATIENCE = 5000;

/** How to refuse those who wait for an answer. */
const waiting = new Set<(late: Error) => void>();
let patience: ReturnType<typeof setTimeout>;

/** Opens a table when it is first asked for. One that comes late counts as refused until then. */
export function openTable(name: string): () => Promise<IDBDatabase> {
  let table: Promise<IDBDatabase> | undefined;
  return () => {
    if (!table) {
      const opening = open(name);
      table = inTime(opening);
      opening.then(
        () => {
          table = opening;
        },
        () => {},
      );
    }
    return table;
  };
}

function open(name: string) {
  const request = indexedDB.open(name);
  request.onupgradeneeded = () => request.result.createObjectStore(name);
  return outcome(request);
}

/** Hands on what an older version has left in a table, and drops it once it is taken. */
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

const inTime = <Result>(awaited: Promise<Result>) =>
  new Promise<Result>((answered, refused) => {
    if (!waiting.size) signOfLife();
    waiting.add(refused);
    void awaited.then(answered, refused).then(() => {
      waiting.delete(refused);
      signOfLife();
    });
  });

/** With each answer to anybody the patience of all begins anew. */
export function signOfLife() {
  clearTimeout(patience);
  patience = setTimeout(giveUp, PATIENCE);
}

function giveUp() {
  for (const refuse of waiting) refuse(new Error('The database does not answer'));
  waiting.clear();
}
