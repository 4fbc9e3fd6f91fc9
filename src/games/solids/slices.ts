// Fruits and vegetables, the ways to cut them, and the form of the face that each cut lays open.

export const FORMS = [
  'long',
  'rectangle',
  'square',
  'circle',
  'drop',
  'star',
  'heart',
  'hexagon',
  'upright oval',
  'triangle',
  'flower',
  'slice',
  'oval',
  'upright parallelogram',
  'parallelogram',
  'bulb',
] as const;
export type Form = (typeof FORMS)[number];

export const FOODS = [
  'beetroot',
  'bread',
  'star fruit',
  'brinjal',
  'butter fruit',
  'cucumber',
  'kiwi',
  'onion',
  'orange',
  'potato',
  'quince',
  'tomato',
] as const;
export type Food = (typeof FOODS)[number];

/** What the slices to choose from are made of: as a rule nearly the colour of the food. */
export type Juice = 'orange' | 'green' | 'red';
export const JUICE_OF: Record<Food, Juice> = {
  beetroot: 'red',
  bread: 'orange',
  'star fruit': 'orange',
  brinjal: 'red',
  'butter fruit': 'green',
  cucumber: 'green',
  kiwi: 'green',
  onion: 'red',
  orange: 'orange',
  potato: 'orange',
  quince: 'orange',
  tomato: 'red',
};

/** Across, or from above down. */
export type Cut = 'across' | 'down';

interface Slice {
  face: Form;
  /** Too much like it to be offered beside it. */
  alike: readonly Form[];
}

const ROUND: Slice = { face: 'circle', alike: ['drop', 'upright oval', 'oval'] };
const OVAL: Slice = { face: 'oval', alike: ['long', 'drop', 'upright oval'] };
const BULB: Slice = { face: 'bulb', alike: ['circle', 'drop', 'upright oval', 'oval'] };

export const SLICES: Record<Food, { readonly [cut in Cut]?: Slice }> = {
  beetroot: { across: ROUND },
  bread: { down: { face: 'slice', alike: ['square', 'upright oval'] } },
  'star fruit': { across: { face: 'star', alike: ['upright oval', 'flower'] } },
  brinjal: {
    across: { face: 'long', alike: ['upright oval', 'oval'] },
    down: { face: 'circle', alike: ['long', 'upright oval'] },
  },
  'butter fruit': { across: ROUND, down: { face: 'drop', alike: ['circle', 'upright oval', 'bulb'] } },
  cucumber: { across: { face: 'long', alike: ['drop', 'upright oval', 'oval', 'bulb'] }, down: ROUND },
  kiwi: {
    across: ROUND,
    down: { face: 'upright oval', alike: ['long', 'drop', 'flower', 'oval', 'bulb'] },
  },
  onion: { across: ROUND, down: BULB },
  orange: { across: ROUND, down: ROUND },
  potato: { across: OVAL, down: ROUND },
  quince: { across: ROUND, down: BULB },
  tomato: { across: ROUND, down: ROUND },
};
