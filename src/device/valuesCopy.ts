// A copy of the key-value storage. The browser writes that storage to the disk only seconds later, and a child who has won
// a game may close the app at once; a database has its rows safe when the app goes.
import { answer, openTable } from './indexed';

/** A value that was removed is null. */
export interface Written {
  value: string | null;
  /** How often its key has been written: of two copies the one with more is the newer. */
  writes: number;
}

const STORE = 'written';

export class ValuesCopy {
  private readonly open = openTable(STORE);
  private readonly waiting = new Map<string, Written>();

  /** What is written in one go is kept together, or not at all. */
  write(key: string, written: Written) {
    this.waiting.set(key, written);
    if (this.waiting.size === 1) void this.keep();
  }

  private async keep() {
    try {
      const database = await this.open();
      const store = database.transaction(STORE, 'readwrite').objectStore(STORE);
      for (const [key, written] of this.waiting) store.put(written, key);
    } catch (error) {
      console.warn('The stored values have no copy:', error);
    }
    this.waiting.clear();
  }

  /** All values; none where there is no database. */
  async read(): Promise<[key: string, written: Written][]> {
    try {
      const store = (await this.open()).transaction(STORE).objectStore(STORE);
      const [keys, values] = await Promise.all([answer(store.getAllKeys()), answer(store.getAll())]);
      return keys.map((key, i) => [String(key), values[i]]);
    } catch (error) {
      console.warn('The copy of the stored values cannot be read:', error);
      return [];
    }
  }
}
