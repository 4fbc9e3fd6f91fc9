// The true lengths of things from a child's world. All that is compared and measured is drawn to scale from here.

/** The lengths of things that lie on a table, in centimetres. */
export const LONG = {
  key: 6,
  'hot-pepper': 7,
  crayon: 8,
  carrot: 9,
  candle: 10,
  feather: 12,
  pencil: 14,
  spoon: 16,
  toothbrush: 17,
  paintbrush: 19,
  screwdriver: 24,
  hammer: 30,
  flute: 35,
} as const;

/** The heights of things that stand by themselves, in centimetres. */
export const HIGH = {
  rabbit: 30,
  rooster: 45,
  dog: 60,
  sheep: 80,
  bicycle: 105,
  cow: 140,
  door: 200,
  elephant: 300,
  giraffe: 450,
  'palm-tree': 800,
} as const;
