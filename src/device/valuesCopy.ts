// A copy of the key-value storage. The browser writes that storage to the disk only seconds later, and a child who has won
// a game may close the app at once; a database has its rows safe when the app goes, also on a full phone.
import { openDatabase } from './database';
import { takeAll } from './indexed';

/** A value that was removed is null. */
export interface Written {
  value: string | null;
  /** How often its key has been written: of two copies the one with more is the newer. */
  writes: number;
}

type Entry = readonly [key: string, written: Written];

const STEPS = ['CREATE TABLE written (key TEXT PRIMARY KEY, value TEXT, writes INTEGER)'];

export class ValuesCopy {
  private readonly database = openDatabase('values', STEPS);
  private readonly waiting = new Map<string, Written>();

  /** What is written in one go is kept together, or not at all. */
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

  /** All values; none where there is no database. */
  async read(): Promise<Entry[]> {
    try {
      // Until version 5.0.5 the copy lay in a database without room of its own.
      await takeAll<Written>('written', entries => this.insert('IGNORE', entries));
      const rows = await this.database.all<Written & { key: string }>('SELECT * FROM written');
      return rows.map(({ key, ...written }) => [key, written]);
    } catch (error) {
      console.warn('The copy of the stored values cannot be read:', error);
      return [];
    }
  }
}
