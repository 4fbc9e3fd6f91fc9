// Shapes that are drawn from their sides, and formulas as lists of strides: how far the beetle goes at a time, or how many
// squares are laid. In this way a wrong formula can be acted out, too.
import { sum } from '../../maths/numbers';
import type { Outline } from '../../maths/polygons';
import type { Units } from './squaredPaper';
import { lengthRound, squaresIn } from './squares';

export type ShapeName = 'rectangle' | 'square' | 'triangle';

export interface Shape {
  name: ShapeName;
  /** Length and breadth, or one side. */
  sides: readonly number[];
}

interface Plan {
  /** The names of the sides that are drawn first. */
  letters: string;
  corners(...sides: number[]): Outline;
  formulas: Readonly<Record<string, (...sides: number[]) => number[]>>;
}

const times = (count: number, stride: number): number[] => Array(count).fill(stride);
const box = (width: number, height: number): Outline => [
  { x: 0, y: 0 },
  { x: width, y: 0 },
  { x: width, y: height },
  { x: 0, y: height },
];

const PLANS: Record<ShapeName, Plan> = {
  rectangle: {
    letters: 'LB',
    corners: box,
    formulas: { '2 × (L + B)': (l, b) => [l, b, l, b], 'L × B': (l, b) => times(b, l), 'L + B': (l, b) => [l, b] },
  },
  square: {
    letters: 'S',
    corners: s => box(s, s),
    formulas: { '4 × S': s => times(4, s), 'S × S': s => times(s, s), 'S + S': s => [s, s] },
  },
  triangle: {
    letters: 'S',
    corners: s => [
      { x: 0, y: 0 },
      { x: s, y: 0 },
      { x: s / 2, y: (-s * Math.sqrt(3)) / 2 },
    ],
    formulas: { '3 × S': s => times(3, s), 'S × S': s => times(s, s), 'S + S': s => [s, s] },
  },
};

export const lettersOf = ({ name }: Shape) => [...PLANS[name].letters];
export const cornersOf = ({ name, sides }: Shape) => PLANS[name].corners(...sides);
export const formulasOf = ({ name }: Shape) => Object.keys(PLANS[name].formulas);
export const strides = ({ name, sides }: Shape, formula: string) => PLANS[name].formulas[formula](...sides);

export const countOf = (shape: Shape, what: Units) =>
  what === 'steps' ? lengthRound(cornersOf(shape)) : squaresIn(cornersOf(shape)).length;

/** Returns the formulas that give the right number. */
export const rightFormulas = (shape: Shape, what: Units) =>
  formulasOf(shape).filter(formula => sum(strides(shape, formula)) === countOf(shape, what));
