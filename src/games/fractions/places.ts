// Fractions on a number line from 0 to 3: where they are, and how two others can lie beside one that is asked for.
import { type Fraction, worth } from '../../maths/fraction';
import type { Before } from '../activity';
import { type Random, shuffle, some } from '../chance';

export const UNITS = 3;
/** In pixels. */
export const UNIT = 240;
export const placeOf = (fraction: Fraction) => UNIT * worth(fraction);

/**
 * How far the arrow may stand to the left and to the right of its place; never as far as half the way to the next
 * fraction.
 */
export type Window = readonly [left: number, right: number];
export function isAt(arrow: number, asked: Fraction, window: Window) {
  const most = UNIT / asked[1] / 2 - 1;
  const [left, right] = window.map(far => Math.min(far, most));
  const away = arrow - placeOf(asked);
  return away >= -left && away <= right;
}

const PARTS = [2, 3, 4, 5, 6, 7, 8];

/** Each with other parts, and below `end`. Halves ask for one half only, the others from a half on. */
export const fractions = (random: Random, rounds: number, end: number, parts = PARTS): Fraction[] =>
  some(random, parts, rounds).map(under => [
    under === 2 ? 1 : random.between(Math.ceil(under / 2), Math.ceil(end * under) - 1),
    under,
  ]);

export interface Nearer {
  asked: Fraction;
  /** From left to right. */
  options: readonly [Fraction, Fraction];
}

/** The asked fraction lies between the options or beside them, and the left or the right one is nearer. */
const CASES = [
  { asked: 'between', nearer: 'left' },
  { asked: 'between', nearer: 'right' },
  { asked: 'before', nearer: 'left' },
  { asked: 'after', nearer: 'right' },
] as const;

/** All below the end of the line, each in its lowest terms, but no whole numbers. */
const OPTIONS = [1, 2, 3, 4, 5, 6, 8]
  .flatMap(under => Array.from({ length: UNITS * under - 1 }, (_, i): Fraction => [i + 1, under]))
  .filter((option, i, all) => all.findIndex(other => worth(other) === worth(option)) === i)
  .filter(([, under]) => under > 1);

/** In pixels: what an eye can tell. */
const [CLOSE, FAR, CLEAR] = [30, 110, 30];

/** How the options lie, if it is clear which one is nearer. */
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

/** No case comes twice; one half always lies after its options. Their parts are other ones than `before`. */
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
