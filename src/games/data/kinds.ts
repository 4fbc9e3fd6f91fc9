// What is sorted and counted: toys of four shapes and four colours.
import { PALETTE } from '../../colours';
import type { Random } from '../chance';

export const SHAPES = ['circle', 'triangle', 'oval', 'square'] as const;
export type Shape = (typeof SHAPES)[number];

export const COLOURS = { green: PALETTE.go, red: PALETTE.red, yellow: PALETTE.sun, blue: 0x3d8fe0 } as const;
export type Colour = keyof typeof COLOURS;

/** A play sorts by colour first, then by shape. */
export type Way = 'colour' | 'shape';

export const KINDS = { colour: Object.keys(COLOURS) as Colour[], shape: SHAPES };
/** Bars of shapes are of one colour in two tones. */
export const BARS: Record<Way, readonly number[]> = {
  colour: Object.values(COLOURS),
  shape: [PALETTE.blue, 0xa9cdf0, PALETTE.blue, 0xa9cdf0],
};

/** How many there are of each kind: from `least` to `most`, and not nearly all alike. */
export function counts(random: Random, least: number, most: number): number[] | undefined {
  const four = KINDS.shape.map(() => random.between(least, most));
  return new Set(four).size > 2 ? four : undefined;
}
