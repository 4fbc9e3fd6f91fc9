// A copy of the key-value storage. The browser writes that storage to the disk only seconds later, and a child who has won
// a game may close the app at once; a database has its rows safe when the app goes.

const STORE = 'values';

export class ValuesCopy {
  private database?: Promise<IDBDatabase>;

  /** A value that was removed is kept as null, so that it stays removed. */
  write(key: string, value: string | null) {
    this.open()
      .then(database => void database.transaction(STORE, 'readwrite').objectStore(STORE).put(value, key))
      .catch(error => console.warn(`"${key}" has no copy:`, error));
  }

  /** All values; none where there is no database. */
  async read(): Promise<[key: string, value: string | null][]> {
    try {
      const store = (await this.open()).transaction(STORE).objectStore(STORE);
      const [keys, values] = await Promise.all([answer(store.getAllKeys()), answer(store.getAll())]);
      return keys.map((key, i) => [String(key), values[i]]);
    } catch (error) {
      console.warn('The copy of the stored values cannot be read:', error);
      return [];
    }
  }

  private open() {
    this.database ??= new Promise((opened, refused) => {
      const request = indexedDB.open(STORE);
      request.onupgradeneeded = () => request.result.createObjectStore(STORE);
      request.onsuccess = () => opened(request.result);
      request.onerror = () => refused(request.error);
    });
    return this.database;
  }
}

const answer = <Result>(request: IDBRequest<Result>) =>
  new Promise<Result>((answered, refused) => {
    request.onsuccess = () => answered(request.result);
    request.onerror = () => refused(request.error);
  });
