// A copy of the key-value storage. The browser writes that storage to the disk only seconds later, and a child who has won
// a game may close the app at once; a database has its rows safe when the app goes.
import { answer, openTable } from './indexed';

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
    this.database ??= openTable(STORE);
    return this.database;
  }
}
