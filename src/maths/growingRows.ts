// Rows that grow by whole blocks: a fraction is laid with rods or cubes again and again, until two rows are equally long.
import type { Fraction } from './fraction';

export interface GrowingRow {
  /** The fraction that is laid each time. */
  readonly block: Fraction;
  readonly times: number;
  /**
   * Which of its two numbers has to become as large as that of the other row: the lower one (1), until the fraction is turned
   * over.
   */
  readonly meets: 0 | 1;
}

export const newRow = (block: Fraction): GrowingRow => ({ block, times: 1, meets: 1 });

export const longer = (row: GrowingRow): GrowingRow => ({ ...row, times: row.times + 1 });

/** Turns a row upside down: 2/3 becomes 3/2. */
export const turnedOver = ({ block: [over, under], times, meets }: GrowingRow): GrowingRow => ({
  block: [under, over],
  times,
  meets: meets ? 0 : 1,
});

export const lengthOf = ({ block, times, meets }: GrowingRow) => block[meets] * times;

/** Returns a row as a single fraction: 2/3 laid four times is 8/12. */
export const worthOf = ({ block: [over, under], times }: GrowingRow): Fraction => [over * times, under * times];

/**
 * Returns whether a row may grow: only if another one is longer. That way rows always meet at the lowest common multiple,
 * whatever the child does.
 */
export const mayGrow = (row: GrowingRow, rows: readonly GrowingRow[]) =>
  rows.some(other => lengthOf(other) > lengthOf(row));
