// The places of the numbers on the snake, from 38 at its head to −38 at its tail. Its rows of eleven numbers lead to the right
// and to the left in turn. Three rows are thick, so that the numbers of the question are large.
import type { Spot } from '../../maths/plane';
import type { Rect } from '../../widgets/stage/screen';

/** The number at the snake's head. The one at its tail is as far below zero. */
export const MOST = 38;
const COLUMNS = 11;
const ROWS = 7;
const THICK_ROWS = 3;

/** The x of the leftmost numbers, the width of a number, and the heights of thin and thick rows, in pixels. */
const SIZES = {
  large: { left: 78, width: 60, thin: 42, thick: 80 },
  /** Leaves room for a number pad below the snake, and for a pond beside it. */
  small: { left: 62, width: 52, thin: 34, thick: 62 },
};
export type Size = keyof typeof SIZES;
const TOP = 116;

export const isOnTrack = (number: number) => Math.abs(number) <= MOST;

const rowOf = (number: number) => Math.floor((MOST - number) / COLUMNS);

/** Whether the numbers in the row of this one grow to the left. */
export const growsLeft = (number: number) => rowOf(number) % 2 === 0;

/** Returns a number as it is written on the snake: without a sign if it is above zero. */
export const plain = (number: number) => String(number).replace('-', '−');

export interface Row extends Rect {
  isThick: boolean;
}

export class Track {
  /** All numbers, from the head to the tail. */
  readonly numbers = Array.from({ length: COLUMNS * ROWS }, (_, i) => MOST - i);
  readonly rows: readonly Row[];
  /** The middle of the snake's head, above the first row. */
  readonly head: Spot;
  private readonly size: (typeof SIZES)['large'];

  /** Makes those rows thick in which the `asked` numbers are, and their neighbours if that are fewer than three. */
  constructor(asked: readonly number[], size: Size = 'large') {
    this.size = SIZES[size];
    const { left, width, thin, thick } = this.size;
    const all = Array.from({ length: ROWS }, (_, row) => row);
    const rows = asked.filter(isOnTrack).map(rowOf);
    const distance = (row: number) => Math.min(...rows.map(one => Math.abs(one - row)));
    const nearest = all.toSorted((one, other) => distance(one) - distance(other)).slice(0, THICK_ROWS);
    let low = TOP;
    this.rows = all.map(row => {
      const isThick = nearest.includes(row);
      const height = isThick ? thick : thin;
      low += height;
      return { x: left + ((COLUMNS - 1) / 2) * width, y: low - height / 2, width: COLUMNS * width, height, isThick };
    });
    this.head = { x: left + 3.4 * width, y: TOP - 25 };
  }

  tileOf(number: number): Row {
    const { left, width } = this.size;
    const column = (MOST - number) % COLUMNS;
    return {
      ...this.rows[rowOf(number)],
      x: left + (growsLeft(number) ? column : COLUMNS - 1 - column) * width,
      width,
    };
  }
}
