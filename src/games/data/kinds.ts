// The toys of the data games: their four shapes and four colours.
import { PALETTE } from '../../colours';
import type { Random } from '../chance';

export const SHAPES = ['circle', 'triangle', 'oval', 'square'] as const;
export type Shape = (typeof SHAPES)[number];

export const COLOURS = { green: PALETTE.go, red: PALETTE.red, yellow: PALETTE.sun, blue: 0x3d8fe0 } as const;
export type Colour = keyof typeof COLOURS;

/** The way in which toys are sorted. The first questions of a run sort by colour, the later ones by shape. */
export type Way = 'colour' | 'shape';

export const KINDS = { colour: Object.keys(COLOURS) as Colour[], shape: SHAPES };
/** The colours of the four bars. Bars for shapes have no colour to show, so they take turns in two blues. */
export const BARS: Record<Way, readonly number[]> = {
  colour: Object.values(COLOURS),
  shape: [PALETTE.blue, 0xa9cdf0, PALETTE.blue, 0xa9cdf0],
};

/** Draws how many there are of each kind, from `least` to `most`. Returns nothing if the numbers are too much alike. */
export function drawCounts(random: Random, least: number, most: number): number[] | undefined {
  const four = KINDS.shape.map(() => random.between(least, most));
  return new Set(four).size > 2 ? four : undefined;
}
