// Who is at each place. Nothing here is drawn.

/** The large things that all counters of a sum get into: where their windows are, seen from their middle. */
export const WINDOWS = {
  'laboratory-shelf': { x: -6, y: -4, width: 560, height: 136 },
  'balloon-shelf': { x: 10, y: -46, width: 560, height: 128 },
  'submarine-shelf': { x: -4, y: 8, width: 580, height: 140 },
  'workshop-shelf': { x: 0, y: 50, width: 590, height: 116 },
  'ice-shelf': { x: -88, y: -20, width: 490, height: 130 },
  'pit-shelf': { x: -12, y: -40, width: 520, height: 124 },
};
export type Aboard = keyof typeof WINDOWS;

/** Where counters are multiplied or divided, each of these carries a heap of them. */
export const CARRIERS = {
  'garden-bed': ['honeybee'],
  'autumn-bed': ['ghost'],
  'winter-bed': ['penguin'],
  'desert-bed': ['camel'],
  'bakery-shelf': ['mouse'],
  'pepper-shelf': ['dragon'],
  'ice-parlour': ['seal'],
  'popcorn-shelf': [
    'woman-vampire',
    'astronaut',
    'man-zombie',
    'ninja',
    'woman-superhero',
    'troll',
    'woman-mage',
    'singer-medium',
  ],
} as const;
export type Carried = keyof typeof CARRIERS;
