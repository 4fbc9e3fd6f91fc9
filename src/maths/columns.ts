// Numbers as columns of coins or blocks. The smallest value comes first: 247 is [7, 4, 2], and 3.68 is [8, 6, 3] when the first
// column counts hundredths.

/** How many of one value make one of the next. */
export const TEN = 10;

export type Columns = readonly number[];

export const worth = (columns: Columns) => columns.reduce((sum, count, value) => sum + count * TEN ** value, 0);

/** Returns a column for each digit of a number, or as many columns as are wanted. */
export const columnsOf = (number: number, columns = String(number).length): number[] =>
  Array.from({ length: columns }, (_, value) => Math.floor(number / TEN ** value) % TEN);

/** Returns the column that decides which of two numbers is larger: the highest one in which they differ. */
export const tellingColumn = (left: Columns, right: Columns) =>
  left.findLastIndex((count, value) => count !== right[value]);

/**
 * A step of adding or taking away: one is dropped into a column or taken out, ten are carried as one to the next column, or one
 * is changed into ten of the column below.
 */
export interface ColumnStep {
  does: 'drop' | 'take' | 'carry' | 'change';
  value: number;
}

/**
 * A sum that is worked in columns, from the smallest value on: the second number is dropped in or taken out, one by one. No
 * column ever holds more than ten. A full one is carried before the next one drops, and only an empty one is filled by
 * changing.
 */
export class ColumnSum {
  readonly columns: number[];
  /** The columns that are still to be dropped in or taken out. */
  readonly left: number[];

  constructor(
    first: number,
    private readonly sign: 1 | -1,
    second: number,
    columns = String(Math.max(first, first + sign * second)).length,
  ) {
    this.columns = columnsOf(first, columns);
    this.left = columnsOf(second, columns);
  }

  /** Returns the next step, or nothing when the columns show the result. */
  next(): ColumnStep | undefined {
    const { columns, left, sign } = this;
    const full = columns.indexOf(TEN);
    if (sign > 0 && full >= 0) return { does: 'carry', value: full };
    const value = left.findIndex(count => count > 0);
    if (value < 0) return;
    if (sign > 0) return { does: 'drop', value };
    if (columns[value] > 0) return { does: 'take', value };
    // If the next column is empty, too, it is filled first from a higher one.
    return { does: 'change', value: columns.findIndex((count, higher) => higher > value && count > 0) };
  }

  do({ does, value }: ColumnStep) {
    const { columns, left } = this;
    if (does === 'drop' || does === 'take') {
      columns[value] += does === 'drop' ? 1 : -1;
      left[value]--;
    } else if (does === 'carry') {
      columns[value] -= TEN;
      columns[value + 1]++;
    } else {
      columns[value]--;
      columns[value - 1] += TEN;
    }
  }
}
