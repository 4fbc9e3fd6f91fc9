// The browser's own databases, each with one table of the same name: values by their keys, safe when the app is closed.

export function openTable(name: string): Promise<IDBDatabase> {
  const request = indexedDB.open(name);
  request.onupgradeneeded = () => request.result.createObjectStore(name);
  return answer(request);
}

export const answer = <Result>(request: IDBRequest<Result>) =>
  new Promise<Result>((answered, refused) => {
    request.onsuccess = () => answered(request.result);
    request.onerror = () => refused(request.error);
  });
