// Rows that grow by whole blocks: fractions laid with rods or cubes, again and again. Nothing here draws.
import type { Fraction } from './fraction';

export interface Row {
  /** What is laid at one go. */
  readonly block: Fraction;
  readonly times: number;
  /** The number that is to become as large as the other row's: the lower one until the fraction is turned over. */
  readonly meets: 0 | 1;
}

export const row = (block: Fraction): Row => ({ block, times: 1, meets: 1 });

export const longer = (row: Row): Row => ({ ...row, times: row.times + 1 });

/** The number that has to meet the other row's goes along. */
export const turned = ({ block: [over, under], times, meets }: Row): Row => ({
  block: [under, over],
  times,
  meets: meets ? 0 : 1,
});

export const lengthOf = ({ block, times, meets }: Row) => block[meets] * times;

/** The row read as one fraction: 2/3 laid four times is 8/12. */
export const worthOf = ({ block: [over, under], times }: Row): Fraction => [over * times, under * times];

/**
 * Only a row that is shorter than another may grow. So rows always meet at the lowest common multiple, whatever the child
 * does, and none outgrows the table.
 */
export const mayGrow = (row: Row, rows: readonly Row[]) => rows.some(other => lengthOf(other) > lengthOf(row));
