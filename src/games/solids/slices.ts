// Fruits and vegetables, the ways to cut them, and the form of the face that each cut lays open.

export type Form =
  | 'long'
  | 'rectangle'
  | 'square'
  | 'circle'
  | 'drop'
  | 'star'
  | 'heart'
  | 'hexagon'
  | 'upright oval'
  | 'triangle'
  | 'flower'
  | 'slice'
  | 'oval'
  | 'upright parallelogram'
  | 'parallelogram'
  | 'bulb';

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

/** The outline of each food, seen from the front. */
export const SEEN: Record<Food, Form> = {
  beetroot: 'bulb',
  bread: 'rectangle',
  'star fruit': 'upright oval',
  brinjal: 'long',
  'butter fruit': 'drop',
  cucumber: 'long',
  kiwi: 'upright oval',
  onion: 'bulb',
  orange: 'circle',
  potato: 'oval',
  quince: 'bulb',
  tomato: 'circle',
};

/** The way of the knife: from left to right, or from top to bottom. */
export type Cut = 'across' | 'down';

interface Slice {
  face: Form;
  /** Forms that the outline or the other cut suggests. None of them could be taken for the face. */
  wrong: readonly Form[];
}

const BALL: Slice = { face: 'circle', wrong: ['square', 'hexagon', 'bulb'] };

export const SLICES: Record<Food, { readonly [cut in Cut]?: Slice }> = {
  beetroot: { across: { face: 'circle', wrong: ['bulb', 'heart', 'flower', 'hexagon'] } },
  bread: { down: { face: 'slice', wrong: ['long', 'rectangle', 'oval', 'upright parallelogram'] } },
  'star fruit': { across: { face: 'star', wrong: ['circle', 'oval', 'hexagon', 'drop'] } },
  brinjal: {
    across: { face: 'long', wrong: ['circle', 'rectangle', 'drop', 'bulb'] },
    down: { face: 'circle', wrong: ['oval', 'rectangle', 'drop', 'bulb'] },
  },
  'butter fruit': {
    across: { face: 'circle', wrong: ['bulb', 'long', 'heart'] },
    down: { face: 'drop', wrong: ['oval', 'long', 'heart', 'triangle'] },
  },
  cucumber: {
    across: { face: 'long', wrong: ['circle', 'rectangle', 'parallelogram'] },
    down: { face: 'circle', wrong: ['long', 'rectangle', 'parallelogram'] },
  },
  kiwi: {
    across: { face: 'circle', wrong: ['long', 'bulb', 'hexagon'] },
    down: { face: 'upright oval', wrong: ['circle', 'hexagon', 'square'] },
  },
  onion: {
    across: { face: 'circle', wrong: ['bulb', 'heart', 'flower'] },
    down: { face: 'bulb', wrong: ['heart', 'flower', 'triangle'] },
  },
  orange: { across: BALL, down: BALL },
  potato: {
    across: { face: 'oval', wrong: ['circle', 'rectangle', 'bulb'] },
    down: { face: 'circle', wrong: ['long', 'rectangle', 'bulb'] },
  },
  quince: {
    across: { face: 'circle', wrong: ['bulb', 'heart', 'star'] },
    down: { face: 'bulb', wrong: ['heart', 'star', 'triangle'] },
  },
  tomato: { across: BALL, down: BALL },
};
