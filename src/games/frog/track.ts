// The frog's numbers lie on a snake, from 38 at its head to −38 at its tail, in rows of eleven, to the right and back in turn.
// Nothing here is drawn.
import type { Spot } from '../../maths/plane';

export const track = { most: 38, columns: 11, rows: 7, left: 84, width: 60, top: 142, pitch: 59, thick: 42 };

/** Its head lies over the first row. */
export const HEAD: Spot = { x: 286, y: track.top - track.pitch };

export const isOnTrack = (number: number) => Math.abs(number) <= track.most;

/** Counted from the head. */
export const rowOf = (number: number) => Math.floor((track.most - number) / track.columns);

export function tileOf(number: number): Spot {
  const { most, columns, left, width, top, pitch } = track;
  const column = (most - number) % columns;
  const row = rowOf(number);
  return { x: left + (row % 2 ? columns - 1 - column : column) * width, y: top + row * pitch };
}

/** On this row numbers grow to the left. */
export const growsLeft = (number: number) => rowOf(number) % 2 === 0;

/** As it stands on the tiles: plus numbers without their sign. */
export const plain = (number: number) => String(number).replace('-', '−');
