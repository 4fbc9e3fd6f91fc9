// The questions of the game on formulas: the shape that the child draws, and the formula that it looks for.
import { type Random, shuffle } from '../chance';
import { formulasOf, rightFormulas, type Shape, type ShapeName } from './shapes';
import type { Units } from './squaredPaper';

export interface Asked {
  what: Units;
  shape: Shape;
  /** The first question of its kind. The child hears each task again. */
  isFirst: boolean;
  /** The formulas in the order in which they are offered. */
  formulas: readonly string[];
  /** Two more rectangles, for which the formula is used without a drawing. */
  more?: readonly (readonly number[])[];
}

const ROUNDS: readonly [Units, ShapeName][] = [
  ['steps', 'rectangle'],
  ['steps', 'square'],
  ['steps', 'triangle'],
  ['squares', 'rectangle'],
  ['squares', 'square'],
  ['squares', 'rectangle'],
];
const SIZES: Record<ShapeName, readonly (readonly number[])[]> = {
  rectangle: [
    [5, 2],
    [5, 3],
    [5, 4],
    [6, 4],
    [7, 2],
    [7, 3],
    [7, 4],
  ],
  square: [[3], [4], [5]],
  triangle: [[4], [5], [6]],
};
/** Rectangles that are too large to be drawn. */
const LARGE = [
  [8, 5],
  [9, 4],
  [9, 7],
  [10, 6],
  [10, 8],
  [11, 3],
  [11, 9],
  [12, 5],
];

/** Returns whether only one formula is right. With sides of 4, both 4 × S and S × S give 16. */
const isClear = (shape: Shape, what: Units) => rightFormulas(shape, what).length === 1;

export function questions(random: Random): Asked[] {
  const [rectangle, square, triangle] = [SIZES.rectangle, SIZES.square, SIZES.triangle].map(all =>
    shuffle(random, all),
  );
  const sizes = { rectangle, square, triangle };
  const large = shuffle(random, LARGE);
  return ROUNDS.map(([what, name], i) => {
    const sides = sizes[name].find(sides => isClear({ name, sides }, what))!;
    sizes[name].splice(sizes[name].indexOf(sides), 1);
    const shape = { name, sides };
    const isFirst = what !== ROUNDS[i - 1]?.[0];
    const asked = { what, shape, isFirst, formulas: shuffle(random, formulasOf(shape)) };
    return what === 'squares' && name === 'rectangle' ? { ...asked, more: large.splice(0, 2) } : asked;
  });
}
