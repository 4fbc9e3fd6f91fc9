// The places of the numbers on the snake, from 38 at its head to −38 at its tail. Its rows of eleven numbers lead to the right
// and to the left in turn.
import type { Spot } from '../../maths/plane';

export const track = { most: 38, columns: 11, rows: 7, left: 84, width: 60, top: 142, pitch: 59, thick: 42 };

/** The middle of the snake's head, above the first row. */
export const HEAD: Spot = { x: 286, y: track.top - track.pitch };

export const isOnTrack = (number: number) => Math.abs(number) <= track.most;

/** Returns the row of a number, counted from the head. */
export const rowOf = (number: number) => Math.floor((track.most - number) / track.columns);

export function tileOf(number: number): Spot {
  const { most, columns, left, width, top, pitch } = track;
  const column = (most - number) % columns;
  const row = rowOf(number);
  return { x: left + (row % 2 ? columns - 1 - column : column) * width, y: top + row * pitch };
}

/** Whether the numbers in the row of this one grow to the left. */
export const growsLeft = (number: number) => rowOf(number) % 2 === 0;

/** Returns a number as it is written on the snake: without a sign if it is above zero. */
export const plain = (number: number) => String(number).replace('-', '−');
