// Fractions on a number line from 0 to 3: their places, and the questions about them.
import { type Fraction, worth } from '../../maths/fraction';
import type { Before } from '../activity';
import { type Random, shuffle, some } from '../chance';

export const UNITS = 3;
/** The length of 1 on the line, in pixels. */
export const UNIT = 240;
export const placeOf = (fraction: Fraction) => UNIT * worth(fraction);

/** The greatest distances of the boat from the exact place, in pixels. Half-way to the next fraction is always too far. */
export type Tolerance = readonly [left: number, right: number];
export function isAt(arrow: number, asked: Fraction, tolerance: Tolerance) {
  const most = UNIT / asked[1] / 2 - 1;
  const [left, right] = tolerance.map(far => Math.min(far, most));
  const away = arrow - placeOf(asked);
  return away >= -left && away <= right;
}

const PARTS = [2, 3, 4, 5, 6, 7, 8];

/** Draws fractions below `end` with different denominators. The only half is 1/2; the others are at least a half. */
export const fractions = (random: Random, rounds: number, end: number, parts = PARTS): Fraction[] =>
  some(random, parts, rounds).map(under => [
    under === 2 ? 1 : random.between(Math.ceil(under / 2), Math.ceil(end * under) - 1),
    under,
  ]);

export interface Nearer {
  asked: Fraction;
  /** The two fractions to choose from, from left to right. */
  options: readonly [Fraction, Fraction];
}

/** Whether the given fraction is between the options or beside them, and which option is nearer. */
const CASES = [
  { asked: 'between', nearer: 'left' },
  { asked: 'between', nearer: 'right' },
  { asked: 'before', nearer: 'left' },
  { asked: 'after', nearer: 'right' },
] as const;

/** All fractions below 3 in lowest terms, without whole numbers. */
const OPTIONS = [1, 2, 3, 4, 5, 6, 8]
  .flatMap(under => Array.from({ length: UNITS * under - 1 }, (_, i): Fraction => [i + 1, under]))
  .filter((option, i, all) => all.findIndex(other => worth(other) === worth(option)) === i)
  .filter(([, under]) => under > 1);

/** The least distance of an option, the greatest distance of the nearer one, and the least clear difference, in pixels. */
const [CLOSE, FAR, CLEAR] = [30, 110, 30];

/** Returns the case of a question, or nothing if it is hard to see which option is nearer. */
export function caseOf({ asked, options }: Nearer) {
  const [left, right] = options.map(option => placeOf(option) - placeOf(asked));
  const [near, far] = [Math.abs(left), Math.abs(right)].sort((one, other) => one - other);
  if (right - left < CLEAR || near < CLOSE || near > FAR || far - near < CLEAR) return undefined;
  return CASES.findIndex(
    one =>
      one.asked === (left > 0 ? 'before' : right < 0 ? 'after' : 'between') &&
      one.nearer === (Math.abs(left) < Math.abs(right) ? 'left' : 'right'),
  );
}

/**
 * Draws the questions, each with a different case. 1/2 always lies after both options. Denominators of earlier questions do not
 * come again.
 */
export function nearest(random: Random, rounds: number, before: Before = []): Nearer[] {
  const parts = PARTS.filter(under => !before.some(asked => asked[1] === under));
  const drawn = fractions(random, rounds, 2.5, parts);
  const after = CASES.length - 1;
  const hasHalf = drawn.some(([, under]) => under === 2);
  const cases = shuffle(random, [...CASES.keys()]).filter(one => !hasHalf || one !== after);
  return drawn.map((asked): Nearer => {
    const wanted = asked[1] === 2 ? after : cases.pop();
    const pairs = OPTIONS.flatMap(left => OPTIONS.map((right): Nearer => ({ asked, options: [left, right] })));
    return random.pick(pairs.filter(pair => caseOf(pair) === wanted));
  });
}
