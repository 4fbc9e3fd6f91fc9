// What is divided among the rabbits.
import { type Random, unlike } from '../chance';

/** So many carrots, and how many each rabbit gets, or how many rabbits there are. */
export type Division = readonly [carrots: number, by: number];

/** Fewer carrots first. Of two with the same parts one is known from the other: 12 ÷ 3 and 12 ÷ 4. */
export const divisions = (all: readonly Division[], random: Random, rounds: number): Division[] =>
  unlike(random, all, rounds, ([carrots, by]) => `${[carrots, ...[by, Math.floor(carrots / by)].sort()]}`).sort(
    ([a], [b]) => a - b,
  );
