// The frog's numbers, from 38 down to −38 in a long snake: seven rows of eleven, to the right and back in turn. Nothing here
// is drawn.
import type { Spot } from '../../maths/plane';

export const track = { most: 38, columns: 11, left: 84, top: 94, width: 60, height: 64 };

export const isOnTrack = (number: number) => Math.abs(number) <= track.most;

/** Counted from the head. */
export const rowOf = (number: number) => Math.floor((track.most - number) / track.columns);

export function tileOf(number: number): Spot {
  const { most, columns, left, top, width, height } = track;
  const row = rowOf(number);
  const column = (most - number) % columns;
  return { x: left + (row % 2 ? columns - 1 - column : column) * width, y: top + row * height };
}

/** On this row numbers grow to the left. */
export const growsLeft = (number: number) => rowOf(number) % 2 === 0;

/** As it stands on the tiles: plus numbers without their sign. */
export const plain = (number: number) => String(number).replace('-', '−');
