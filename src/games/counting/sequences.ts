// Number sequences with gaps: grade 1 counts to 20, grade 2 to 100, grade 3 to 1000 and in steps.
import { muddled, type Random, shuffle, some } from '../chance';

export type Grade = 1 | 2 | 3;

export interface Sequence {
  /** The numbers of the travellers, from the last one to the head. */
  numbers: readonly number[];
  /** The empty places, counted from 0. */
  gaps: readonly number[];
  /** The missing numbers and some that a child would mistake for them, mixed. */
  cards: readonly number[];
}

const COURSE = {
  1: { last: 20, steps: [1] },
  2: { last: 100, steps: [1, 10] },
  3: { last: 1000, steps: [1, 2, 5, 10, 50, 100] },
} satisfies Record<Grade, { last: number; steps: number[] }>;

/** The length of a sequence, the places that can be empty together, and the number of extra cards. */
export interface Pattern {
  length: number;
  gaps: readonly (readonly number[])[];
  extra: number;
}

/**
 * Draws one sequence for each pattern. No sequence comes twice, and no two have the same missing numbers. A run begins with small
 * numbers and ends with all numbers of the grade. The gaps change their places, and every third sequence counts down.
 */
export function sequences(random: Random, grade: Grade, patterns: readonly Pattern[]): Sequence[] {
  const places = new Map(patterns.map(pattern => [pattern, shuffle(random, pattern.gaps)]));
  const known = new Set<string>();
  const asked: Sequence[] = [];
  while (asked.length < patterns.length) {
    const pattern = patterns[asked.length];
    const { length, gaps, extra } = pattern;
    const { last, steps } = COURSE[grade];
    const step = random.pick(steps);
    const reach = (asked.length + 1) / patterns.length;
    const first = random.between(1, Math.ceil((last / step - length + 1) * reach));
    const up = Array.from({ length }, (_, place) => (first + place) * step);
    const numbers = asked.length % 3 === 2 ? up.toReversed() : up;
    const empty = places.get(pattern)![asked.length % gaps.length];
    const missing = empty.map(place => numbers[place]);
    const keys = [up, up.filter(number => missing.includes(number))].map(String);
    if (keys.some(key => known.has(key))) continue;
    for (const key of keys) known.add(key);
    const wrong = some(random, mistaken(missing, numbers, last).slice(0, extra + 2), extra);
    asked.push({ numbers, gaps: empty, cards: muddled(random, missing, wrong) });
  }
  return asked;
}

/**
 * Returns the numbers that a child might put into a gap by mistake, the likeliest first: digits exchanged, one more instead of a
 * longer step, the sequence carried on, a ten or a one too far.
 */
function mistaken(missing: readonly number[], numbers: readonly number[], last: number): number[] {
  const step = numbers[1] - numbers[0];
  const beyond = (steps: number) => [numbers[0] - steps * step, numbers.at(-1)! + steps * step];
  const oneOn = missing.map(number => number - step + Math.sign(step));
  const slips = [10, -10, 1, -1].flatMap(slip => missing.map(number => number + slip));
  return [...new Set([...missing.map(turned), ...oneOn, ...beyond(1), ...slips, ...beyond(2)])].filter(
    number => number >= 1 && number <= last && !numbers.includes(number),
  );
}

/** Exchanges the last two digits: 12 becomes 21, 305 becomes 350. 20 stays, since nobody writes 02. */
const turned = (number: number) => Number(String(number).replace(/(\d)([1-9])$/, '$2$1'));

/** Draws six numbers from the same three digits to be put in order: only the places of the digits tell them apart. */
export function ordering(random: Random, rounds: number): Sequence[] {
  const digits = shuffle(random, [1, 2, 3, 4, 5, 6, 7, 8, 9]);
  return Array.from({ length: rounds }, (_, i) => {
    // With these distances the same three digits never come together again.
    const [a, b, c] = [0, 1, 3].map(place => digits[(i + place) % digits.length]);
    const numbers = [
      [a, b, c],
      [a, c, b],
      [b, a, c],
      [b, c, a],
      [c, a, b],
      [c, b, a],
    ].map(([hundreds, tens, ones]) => 100 * hundreds + 10 * tens + ones);
    const ordered = numbers.toSorted((one, other) => one - other);
    return {
      numbers: ordered,
      gaps: numbers.map((_, place) => place),
      cards: muddled(random, ordered),
    };
  });
}
