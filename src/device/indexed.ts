// The browser's own databases, each with one table of the same name: values by their keys, safe when the app is closed.

/** Milliseconds. Some phones have a database that never answers. */
const PATIENCE = 5000;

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

export const answer = <Result>(request: IDBRequest<Result>) => inTime(outcome(request));

const outcome = <Result>(request: IDBRequest<Result>) =>
  new Promise<Result>((answered, refused) => {
    request.onsuccess = () => answered(request.result);
    request.onerror = () => refused(request.error);
  });

const inTime = <Result>(awaited: Promise<Result>) =>
  Promise.race([
    awaited,
    new Promise<never>((_, late) => setTimeout(late, PATIENCE, new Error('The database does not answer'))),
  ]);
