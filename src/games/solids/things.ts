// Everyday things that have a shape, and others that only seem to have it.

export const FINDS = {
  // A square that stands on its corner is still one.
  square: {
    right: ['children-crossing', 'framed-picture'],
    wrong: ['credit-card', 'kite', 'stop-sign', 'mobile-phone'],
  },
  triangle: { right: ['triangular-ruler', 'warning'], wrong: ['kite', 'shield', 'gem-stone', 'handbag'] },
  // All of these are round, but only the right ones are as wide at the bottom as at the top.
  cylinder: { right: ['oil-drum', 'canned-food'], wrong: ['glass-of-milk', 'wastebasket', 'bucket', 'long-drum'] },
  rectangle: { right: ['credit-card', 'door'], wrong: ['glass-of-milk', 'bucket', 'kite', 'stop-sign'] },
  circle: { right: ['wheel', 'dvd'], wrong: ['egg', 'rugby-football', 'stop-sign'] },
} as const;
export type Shape = keyof typeof FINDS;
export const SHAPES = Object.keys(FINDS) as Shape[];

export type Thing = (typeof FINDS)[Shape]['right' | 'wrong'][number];
export const THINGS = [...new Set(SHAPES.flatMap((shape): Thing[] => [...FINDS[shape].right, ...FINDS[shape].wrong]))];

export const isRight = (thing: Thing, shape: Shape) => (FINDS[shape].right as readonly Thing[]).includes(thing);
