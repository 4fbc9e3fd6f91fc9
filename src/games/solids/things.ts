// Everyday things and the shape of each.

const SHAPE_OF = {
  window: 'square',
  'framed-picture': 'square',
  'floppy-disk': 'square',
  warning: 'triangle',
  'triangular-ruler': 'triangle',
  'rice-ball': 'triangle',
  'oil-drum': 'cylinder',
  'canned-food': 'cylinder',
  battery: 'cylinder',
  door: 'rectangle',
  'mobile-phone': 'rectangle',
  'spiral-notepad': 'rectangle',
  wheel: 'circle',
  cookie: 'circle',
  dvd: 'circle',
  'game-die': 'cube',
  package: 'cube',
  ice: 'cube',
  'party-hat': 'cone',
} as const;
export type Thing = keyof typeof SHAPE_OF;
export type Shape = (typeof SHAPE_OF)[Thing];
export const THINGS = Object.keys(SHAPE_OF) as Thing[];
export const SHAPES = [...new Set(Object.values(SHAPE_OF))];

export const shapeOf = (thing: Thing): Shape => SHAPE_OF[thing];

/** A tin looks like a rectangle from before: these never stand side by side. */
const ALIKE: readonly (readonly Shape[])[] = [
  ['square', 'rectangle'],
  ['square', 'cube'],
  ['rectangle', 'cube'],
  ['rectangle', 'cylinder'],
  ['circle', 'cylinder'],
  ['circle', 'cone'],
  ['triangle', 'cone'],
];
export const differ = (one: Shape, other: Shape) =>
  one !== other && !ALIKE.some(pair => pair.includes(one) && pair.includes(other));
