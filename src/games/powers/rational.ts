// Rational numbers as they are written, with denominators up to 3: their values, and the smallest kind that holds each.
import { type Random, some } from '../chance';

export interface Rational {
  /** With its sign. */
  over: number;
  under: number;
}

export const worthOf = ({ over, under }: Rational) => over / under;

/** From the smallest circle to the largest: each holds all kinds before it. */
export const KINDS = ['natural', 'whole', 'integer', 'rational'] as const;
export type Kind = (typeof KINDS)[number];

export const kindOf = (number: Rational): Kind => {
  const value = worthOf(number);
  if (!Number.isInteger(value)) return 'rational';
  if (value < 0) return 'integer';
  return value ? 'natural' : 'whole';
};

/** Every whole and half place of the line but zero, as all fractions that name it. */
// biome-ignore format: a table is read by its columns
const POSITIVE = [[1, 2], [2, 2], [3, 3], [3, 2], [2, 1], [4, 2], [6, 3], [5, 2], [3, 1]] as const;
export const RATIONALS: readonly Rational[] = [1, -1].flatMap(sign =>
  POSITIVE.map(([over, under]) => ({ over: sign * over, under })),
);

/** A positive number, a negative one, and one that is whole though it does not look so. */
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
  /** The circles are shown and named first. */
  isNew: boolean;
}

/** One number of each kind that a fraction of the line can have. */
export function sortings(random: Random, rounds: number): Sorting[] {
  const kinds = some(random, ['natural', 'integer', 'rational'] as Kind[], rounds);
  return kinds.map((kind, i) => ({
    ...random.pick(RATIONALS.filter(number => kindOf(number) === kind)),
    isNew: i === 0,
  }));
}
