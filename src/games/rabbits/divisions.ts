// The divisions that the games with rabbits ask for.
import { type Random, unlike } from '../chance';

/** The number of carrots, and by what it is divided: the carrots for each rabbit, or the rabbits. */
export type Division = readonly [carrots: number, by: number];

/** Draws divisions, those with fewer carrots first. None comes with its parts exchanged: 12 ÷ 3 and 12 ÷ 4. */
export const divisions = (all: readonly Division[], random: Random, rounds: number): Division[] =>
  unlike(random, all, rounds, ([carrots, by]) => `${[carrots, ...[by, Math.floor(carrots / by)].sort()]}`).sort(
    ([a], [b]) => a - b,
  );
