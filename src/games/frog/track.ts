// The frog's numbers lie on a snake: the largest at its head, the others in rows of eleven, to the right and back in turn. A
// question is about some of the numbers from 38 to −38, and the fewer they are, the larger its snake. Nothing here is drawn.
import type { Spot } from '../../maths/plane';

export const track = { most: 38, columns: 11, left: 84, width: 60 };

/** By the number of rows: where the first one lies, how far it is to the next one, and how thick the snake is. */
export const COILS = {
  3: { top: 222, pitch: 122, thick: 64 },
  5: { top: 168, pitch: 80, thick: 54 },
  7: { top: 142, pitch: 59, thick: 42 },
};
export type Rows = keyof typeof COILS;

export interface Coil {
  rows: Rows;
  most: number;
  least: number;
}

export const isOnTrack = (number: number) => Math.abs(number) <= track.most;
export const isOn = ({ least, most }: Coil, number: number) => least <= number && number <= most;

/** The shortest snake with all numbers between these two. They are in its middle, but for the track's ends. */
export function coilFor(low: number, high: number): Coil {
  const rows = ([3, 5, 7] as const).find(rows => rows * track.columns > high - low)!;
  const more = rows * track.columns - 1;
  const most = Math.max(more - track.most, Math.min(track.most, Math.round((low + high + more) / 2)));
  return { rows, most, least: most - more };
}

/** Counted from the head. */
const rowOf = ({ most }: Coil, number: number) => Math.floor((most - number) / track.columns);

export function tileOf(coil: Coil, number: number): Spot {
  const { columns, left, width } = track;
  const { top, pitch } = COILS[coil.rows];
  const row = rowOf(coil, number);
  const column = (coil.most - number) % columns;
  return { x: left + (row % 2 ? columns - 1 - column : column) * width, y: top + row * pitch };
}

/** On this row numbers grow to the left. */
export const growsLeft = (coil: Coil, number: number) => rowOf(coil, number) % 2 === 0;

/** Its head lies over the first row. */
export const headOf = (rows: Rows): Spot & { size: number } => {
  const { top, pitch, thick } = COILS[rows];
  return { x: 286, y: top - Math.min(pitch, 116), size: thick / 64 };
};

/** As it stands on the tiles: plus numbers without their sign. */
export const plain = (number: number) => String(number).replace('-', '−');
