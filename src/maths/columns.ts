// Numbers as columns of like things, coins or blocks, without any drawing. The smallest value comes first: 247 is [7, 4, 2],
// and 3.68 is [8, 6, 3] when the first column counts hundredths.

/** So many of one value are worth one of the next. */
export const TEN = 10;

export type Columns = readonly number[];

export const worth = (columns: Columns) => columns.reduce((sum, count, value) => sum + count * TEN ** value, 0);

/** A column for each digit of a number, or as many as are wanted. */
export const columnsOf = (number: number, columns = String(number).length): number[] =>
  Array.from({ length: columns }, (_, value) => Math.floor(number / TEN ** value) % TEN);

/** The column that tells which of two numbers is larger: the highest one in which they differ. */
export const tellingColumn = (left: Columns, right: Columns) =>
  left.findLastIndex((count, value) => count !== right[value]);

/**
 * What a child does next to add or to take away: one drops in or is taken out, ten are carried on as one of the next value,
 * or one is changed into ten of the value below.
 */
export interface Step {
  does: 'drop' | 'take' | 'carry' | 'change';
  value: number;
}

/**
 * A sum that is worked as it is written, from the smallest value on: the second number drops in, or is taken out. No column
 * ever holds more than ten: a full one is carried before more can drop, and only an empty one is filled by changing.
 */
export class ColumnSum {
  readonly columns: number[];
  /** What is still to come in or to go out. */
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

  /** Nothing is to be done when the columns show the result. */
  next(): Step | undefined {
    const { columns, left, sign } = this;
    const full = columns.indexOf(TEN);
    if (sign > 0 && full >= 0) return { does: 'carry', value: full };
    const value = left.findIndex(count => count > 0);
    if (value < 0) return;
    if (sign > 0) return { does: 'drop', value };
    if (columns[value] > 0) return { does: 'take', value };
    // Where the next column is empty too, it gets its ten first.
    return { does: 'change', value: columns.findIndex((count, higher) => higher > value && count > 0) };
  }

  do({ does, value }: Step) {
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
