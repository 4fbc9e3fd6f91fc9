// A copy of the stored values, in a database. The browser writes the values themselves to the disk only seconds later, and a
// child may close the app as soon as it has won a game. The rows of a database are safe at once, even on a full phone.
import { openDatabase } from './database';
import { takeAll } from './indexed';

/** A value as it was last written; null when it was removed. */
export interface Written {
  value: string | null;
  /** How often the value was changed. Of two copies, the one with more changes is newer. */
  writes: number;
}

type Entry = readonly [key: string, written: Written];

const STEPS = ['CREATE TABLE written (key TEXT PRIMARY KEY, value TEXT, writes INTEGER)'];

export class ValuesCopy {
  private readonly database = openDatabase('values', STEPS);
  private readonly waiting = new Map<string, Written>();

  /** Stores a value. Values that are written one right after another are stored together or not at all. */
  write(key: string, written: Written) {
    if (!this.waiting.size) queueMicrotask(() => this.keep());
    this.waiting.set(key, written);
  }

  private keep() {
    const entries = [...this.waiting];
    this.waiting.clear();
    this.insert('REPLACE', entries).catch(error => console.warn('The stored values have no copy:', error));
  }

  private insert(known: 'REPLACE' | 'IGNORE', entries: readonly Entry[]) {
    const sql = `INSERT OR ${known} INTO written VALUES (?, ?, ?)`;
    return this.database.batch(entries.map(([key, { value, writes }]) => ({ sql, values: [key, value, writes] })));
  }

  /** Returns all values, or none if there is no database. */
  async read(): Promise<Entry[]> {
    try {
      // Until version 5.0.5 the copy was an IndexedDB table.
      await takeAll<Written>('written', entries => this.insert('IGNORE', entries));
      const rows = await this.database.all<Written & { key: string }>('SELECT * FROM written');
      return rows.map(({ key, ...written }) => [key, written]);
    } catch (error) {
      console.warn('The copy of the stored values cannot be read:', error);
      return [];
    }
  }
}
