// Pieces on a grid of squares. Both diagonals cut each square into four bits, which tell exactly what a piece covers. So every
// way to fill a figure can be recognised as right. Nothing here draws.
import type { Spot } from '../../maths/plane';
import { boxOf, contains, type Outline } from '../../maths/polygons';

/** The shape of a piece, with its box at (0, 0). Pieces of the same kind can replace each other. */
export interface Form {
  kind: string;
  outline: Outline;
}

/** A piece on the grid: its quarter turns, and the upper left corner of its box. */
export interface Laid {
  form: Form;
  turn: number;
  at: Spot;
}

/** Returns the outline of a piece after some quarter turns, with its box at (0, 0) again. */
export function turned({ outline }: Form, turn: number): Outline {
  let now = outline;
  for (let i = 0; i < turn % 4; i++) {
    const low = Math.max(...now.map(({ y }) => y));
    now = now.map(({ x, y }) => ({ x: low - y, y: x }));
  }
  return now;
}

export const placeOf = ({ form, turn, at }: Laid): Outline =>
  turned(form, turn).map(({ x, y }) => ({ x: x + at.x, y: y + at.y }));

/** The middles of the four bits of a square. */
const BITS: readonly Spot[] = [
  { x: 0.5, y: 0.2 },
  { x: 0.8, y: 0.5 },
  { x: 0.5, y: 0.8 },
  { x: 0.2, y: 0.5 },
];

/** The bits that pieces cover, by name. */
export type Bits = ReadonlySet<string>;

export function bitsOf(...pieces: readonly Laid[]): Bits {
  const all = new Set<string>();
  for (const outline of pieces.map(placeOf)) {
    const box = boxOf(outline);
    const [left, top] = [box.x - box.width / 2, box.y - box.height / 2];
    for (let y = top; y < top + box.height; y++) {
      for (let x = left; x < left + box.width; x++) {
        for (const [i, bit] of BITS.entries()) {
          if (contains(outline, { x: x + bit.x, y: y + bit.y })) all.add(`${x} ${y} ${i}`);
        }
      }
    }
  }
  return all;
}

export const alike = (one: Bits, other: Bits) => one.size === other.size && within(one, other);
export const within = (one: Bits, other: Bits) => [...one].every(bit => other.has(bit));
export const meet = (one: Bits, other: Bits) => [...one].some(bit => other.has(bit));
