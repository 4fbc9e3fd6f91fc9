// How things to count lie: in rows of five, as the dots on dice, or loose.
import type { Spot } from '../../widgets/stage';

/** Of a square of three by three places, counted from 0, those that hold a dot. */
const DICE = ['', '4', '26', '246', '0268', '02468', '023568', '0234568', '01235678', '012345678'];

/** A heap grows from its middle. */
const HEAP = [
  { x: -0.55, y: 0 },
  { x: 0.5, y: 0.05 },
  { x: 0, y: -1.05 },
  { x: -0.1, y: 1.1 },
  { x: -1.2, y: -0.9 },
  { x: 0.95, y: 1.15 },
  { x: 1.15, y: -0.8 },
  { x: -1.3, y: 0.85 },
  { x: 1.5, y: 0.25 },
];

/** The places of so many things round their middle, the pixels from one to the next, and how large the things are. */
const PLACES = {
  rows: {
    pitch: 58,
    size: 56,
    place: (i: number, count: number) => {
      const [row, rows] = [Math.floor(i / 5), Math.ceil(count / 5)];
      return { x: (i % 5) - (Math.min(count, 5) - 1) / 2, y: 1.5 * (row - (rows - 1) / 2) };
    },
  },
  dice: {
    pitch: 78,
    size: 74,
    place: (i: number, count: number) => {
      const cell = Number(DICE[count][i]);
      return { x: (cell % 3) - 1, y: Math.floor(cell / 3) - 1 };
    },
  },
  heap: { pitch: 72, size: 68, place: (i: number) => HEAP[i] },
};
export type Pattern = keyof typeof PLACES;
export const PATTERNS = Object.keys(PLACES) as Pattern[];

/** Where so many things lie round their middle, and how large they are. */
export function lay(pattern: Pattern, count: number): { size: number; spots: Spot[] } {
  const { pitch, size, place } = PLACES[pattern];
  const spots = Array.from({ length: count }, (_, i) => {
    const { x, y } = place(i, count);
    return { x: x * pitch, y: y * pitch };
  });
  return { size, spots };
}
