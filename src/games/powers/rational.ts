// Fractions with denominators up to 3, their values, and the smallest kind of number that each belongs to.
import { type Random, some } from '../chance';

export interface Rational {
  /** The numerator, negative for a negative number. */
  over: number;
  under: number;
}

export const worthOf = ({ over, under }: Rational) => over / under;

/** The kinds of numbers from the smallest circle to the largest. Each includes all kinds before it. */
export const KINDS = ['natural', 'whole', 'integer', 'rational'] as const;
export type Kind = (typeof KINDS)[number];

export const kindOf = (number: Rational): Kind => {
  const value = worthOf(number);
  if (!Number.isInteger(value)) return 'rational';
  if (value < 0) return 'integer';
  return value ? 'natural' : 'whole';
};

/** All fractions that name a whole or half place of the number line, without their signs. */
// biome-ignore format: a table is read by its columns
const POSITIVE = [[1, 2], [2, 2], [3, 3], [3, 2], [2, 1], [4, 2], [6, 3], [5, 2], [3, 1]] as const;
export const RATIONALS: readonly Rational[] = [1, -1].flatMap(sign =>
  POSITIVE.map(([over, under]) => ({ over: sign * over, under })),
);

/** Draws a positive fraction, a negative one, and one that is a whole number in disguise, such as 4/2. */
export function places(random: Random, rounds: number): Rational[] {
  const broken = RATIONALS.filter(number => kindOf(number) === 'rational');
  const hidden = RATIONALS.filter(number => number.under > 1 && kindOf(number) !== 'rational');
  const picked = [
    random.pick(broken.filter(({ over }) => over > 0)),
    random.pick(broken.filter(({ over }) => over < 0)),
    random.pick(hidden),
  ];
  return picked.slice(0, rounds);
}

export interface Sorting extends Rational {
  /** Whether the circles are explained before this question. */
  isNew: boolean;
}

/** Draws the numbers for the circles, each of a different kind. Zero is no fraction of the list, so `whole` is never right. */
export function sortings(random: Random, rounds: number): Sorting[] {
  const kinds = some(random, ['natural', 'integer', 'rational'] as Kind[], rounds);
  return kinds.map((kind, i) => ({
    ...random.pick(RATIONALS.filter(number => kindOf(number) === kind)),
    isNew: i === 0,
  }));
}
