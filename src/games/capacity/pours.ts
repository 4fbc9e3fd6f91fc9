// The vessels of each question: a large one, the one or two small ones that fill it, and how many times each is poured.
import type { ColourName, FormName } from './forms';

export type Kind = readonly [ColourName, FormName];
export interface Cup {
  cup: Kind;
  times: number;
}
export interface Filling {
  tank: Kind;
  /** The small vessels, each of which fills the large one alone. */
  cups: readonly Cup[];
}

const filling = (tank: Kind, ...cups: (readonly [Kind, times: number])[]): Filling => ({
  tank,
  cups: cups.map(([cup, times]) => ({ cup, times })),
});

export const ONE_CUP: readonly Filling[] = [
  filling(['blue', 'tank'], [['orange', 'pot'], 4]),
  filling(['blue', 'bucket'], [['pink', 'jug'], 5]),
  filling(['grey', 'cooker'], [['green', 'bottle'], 6]),
  filling(['pink', 'mug'], [['blue', 'glass'], 3]),
  filling(['violet', 'tank'], [['red', 'soda'], 8]),
  filling(['green', 'can'], [['blue', 'bottle'], 5]),
  filling(['yellow', 'bowl'], [['violet', 'mug'], 7]),
  filling(['orange', 'drum'], [['green', 'cup'], 9]),
];

export const TWO_CUPS: readonly Filling[] = [
  filling(['blue', 'tank'], [['orange', 'pot'], 4]),
  filling(['grey', 'cooker'], [['red', 'soda'], 8], [['orange', 'mug'], 6]),
  filling(['pink', 'mug'], [['orange', 'can'], 2], [['green', 'bottle'], 5]),
  filling(['blue', 'can'], [['pink', 'bucket'], 6], [['green', 'bottle'], 4]),
  filling(['blue', 'bucket'], [['red', 'jug'], 8], [['pink', 'bottle'], 10]),
  filling(['green', 'mug'], [['blue', 'glass'], 11], [['yellow', 'jar'], 9]),
  filling(['violet', 'drum'], [['green', 'cup'], 7], [['blue', 'bottle'], 3]),
  filling(['blue', 'pot'], [['green', 'cup'], 5], [['red', 'jug'], 7]),
];

/** In the challenge the first tank has two small vessels, too. */
export const ALWAYS_TWO: readonly Filling[] = [
  filling(['blue', 'tank'], [['orange', 'pot'], 4], [['green', 'drum'], 6]),
  ...TWO_CUPS.slice(1),
];

/** A measuring jar that fills a vessel up to its mark. `jar` is what it holds, in millilitres. */
export interface Measuring {
  jar: number;
  tank: Kind;
  times: number;
  /** Whether the vessel is filled up to its rim. */
  unmarked?: true;
}

const measuring = (jar: number, tank: Kind, times: number): Measuring => ({ jar, tank, times });

/** Beakers on which the millilitres are written. */
export const BEAKERS: readonly Measuring[] = [
  [50, 20],
  [50, 5],
  [50, 4],
  [50, 10],
  [100, 2],
  [100, 10],
  [250, 2],
  [250, 4],
  [500, 2],
].map(([jar, times]) => measuring(jar, ['grey', 'beaker'], times));

/** Vessels from the kitchen, without a label. */
export const KITCHEN: readonly Measuring[] = [
  measuring(50, ['pink', 'cup'], 1),
  measuring(50, ['green', 'bottle'], 4),
  { ...measuring(100, ['blue', 'glass'], 1), unmarked: true },
  measuring(100, ['violet', 'bottle'], 5),
  measuring(250, ['orange', 'bottle'], 2),
  measuring(500, ['red', 'jug'], 2),
  measuring(250, ['pink', 'jug'], 4),
  measuring(250, ['yellow', 'jug'], 3),
];
