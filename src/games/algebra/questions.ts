// The questions on algebra tiles. Their numbers are small enough for the board and grow from round to round.
import { allNew, type Random, rising, shuffle } from '../chance';
import {
  add,
  anyPolynomial,
  coefficient,
  type Kind,
  multiply,
  negate,
  type Polynomial,
  polynomial,
  simplify,
  textOf,
  tilesOf,
  zeroPairs,
} from './polynomial';

/** The largest coefficient of each kind. */
type Most = Partial<Record<Kind, number>>;

/** Two polynomials to add, subtract or multiply. */
export interface PolynomialPair {
  first: Polynomial;
  second: Polynomial;
}

/** Whether a sum has zero pairs and still leaves some tiles; in the first question, tiles of every kind. */
function hasPairs(sum: Polynomial, isFirst: boolean) {
  const kinds = new Set(sum.map(({ kind }) => kind)).size;
  return zeroPairs(tilesOf(sum)).length > 0 && simplify(sum).length >= (isFirst ? kinds : 1);
}

const SUMS: readonly Most[] = [
  { x: 3, 1: 2 },
  { x2: 1, x: 2, 1: 2 },
  { x2: 2, x: 2, 1: 3 },
  { x2: 2, x: 3, 1: 3 },
  { x2: 2, x: 3, 1: 4 },
  { x2: 3, x: 3, 1: 4 },
];

/** Draws two polynomials whose sum or difference has a zero pair. */
export const sums = (sign: 1 | -1) => (random: Random, rounds: number) =>
  rising(SUMS, rounds, (most, isFirst) => {
    const [first, second] = [anyPolynomial(random, most), anyPolynomial(random, most)];
    const sum = add(first, sign > 0 ? second : negate(second));
    const plain = first[0].times > 0 && (!isFirst || second[0].times > 0);
    return plain && hasPairs(sum, isFirst) ? { first, second } : undefined;
  });

/** The kinds of the terms in a line, for each round. */
const LINES: readonly Kind[][] = [
  ['x2', 'x', 'x', '1'],
  ['x2', 'x', 'x', '1', '1'],
  ['x2', 'x2', 'x', 'x', '1'],
  ['x2', 'x2', 'x', 'x', '1', '1'],
  ['x2', 'x2', 'x', 'x', 'x', '1', '1'],
  ['x2', 'x2', 'x', 'x', 'x', '1', '1', '1'],
];

/** Draws sums in which like terms are never next to each other. */
export const lines = (random: Random, rounds: number) =>
  rising(LINES, rounds, (kinds, isFirst) => {
    const sum = shuffle(random, kinds).flatMap(kind => anyPolynomial(random, { [kind]: kind === 'x2' ? 2 : 3 }));
    const apart = sum.every(({ kind }, i) => kind !== sum[i + 1]?.kind);
    return apart && sum[0].times > 0 && hasPairs(sum, isFirst) ? sum : undefined;
  });

/** The largest coefficients of both factors. */
export type Factors = readonly [left: Most, top: Most];

export const MONOMIALS: readonly Factors[] = [
  [{ 1: 3 }, { x: 3 }],
  [{ x: 2 }, { x: 3 }],
  [{ 1: 3 }, { y: 3 }],
  [{ x: 2 }, { y: 3 }],
  [{ y: 3 }, { y: 3 }],
];
export const MONOMIAL_BINOMIAL: readonly Factors[] = [
  [{ x: 1 }, { x: 2, 1: 3 }],
  [{ x: 2 }, { x: 2, 1: 3 }],
  [{ 1: 3 }, { x: 2, y: 2 }],
  [{ x: 2 }, { x: 1, y: 3 }],
  [{ y: 2 }, { x: 2, y: 3 }],
];
export const BINOMIALS: readonly Factors[] = [
  [
    { x: 1, 1: 2 },
    { x: 1, 1: 3 },
  ],
  [
    { x: 2, 1: 1 },
    { x: 1, 1: 3 },
  ],
  [
    { x: 1, 1: 2 },
    { y: 1, 1: 2 },
  ],
  [
    { x: 1, y: 1 },
    { x: 1, y: 2 },
  ],
  [
    { x: 1, 1: 2 },
    { x: 1, y: 2 },
  ],
];

/** Draws pairs of factors, no two with the same product. The first question has exactly one minus, to show its effect. */
export const products = (levels: readonly Factors[]) => (random: Random, rounds: number) =>
  allNew(
    () =>
      rising(levels, rounds, ([left, top], isFirst) => {
        const [first, second] = [anyPolynomial(random, left), anyPolynomial(random, top)];
        const minuses = [...first, ...second].filter(({ times }) => times < 0).length;
        const plain = [first, second].every(factor => factor.length === 1 || factor[0].times > 0);
        const isOne = first[0].kind === '1' && first[0].times === 1;
        const isOneTile = tilesOf(multiply(first, second)).length === 1;
        return plain && !isOne && !isOneTile && (!isFirst || minuses === 1) ? { first, second } : undefined;
      }),
    ({ first, second }) => textOf(simplify(multiply(first, second))),
  );

/** A sum whose tiles make a rectangle. */
export interface Square {
  /** The sides of the rectangle. */
  top: Polynomial;
  left: Polynomial;
  sum: Polynomial;
  /** The zero pairs of strips that the rectangle needs besides the tiles of the sum. */
  pairs: number;
}

/** The coefficient of x, and the constant. */
type Factor = readonly [x: number, one: number];

export function squareOf(top: Factor, left: Factor): Square {
  const [along, down] = [top, left].map(([x, one]) => polynomial({ x, 1: one }));
  const strips = [top[0] * left[1], left[0] * top[1]];
  const pairs = strips[0] * strips[1] < 0 ? Math.min(...strips.map(Math.abs)) : 0;
  return { top: along, left: down, sum: simplify(multiply(along, down)), pairs };
}

/** The sides for which the board has room. Those with a common factor, such as 2x + 2, are left out. */
const FACTORS = [
  { x: 1, ones: [1, 2, 3, 4, 5, 6, 7, 8, 9] },
  { x: 2, ones: [1, 3, 5] },
  { x: 3, ones: [1] },
].flatMap(({ x, ones }) =>
  ones.flatMap((one): Factor[] => [
    [x, one],
    [x, -one],
  ]),
);
const TOPS = [...FACTORS, ...FACTORS.flatMap(([x, one]): Factor[] => (x > 1 ? [[-x, -one]] : []))];
/** The greatest length of the left side, where x counts as 3. */
const HIGHEST = 10;
const MOST_PAIRS = 3;

/**
 * The rules for each round: zero pairs come late, negative squares last. `most` limits the tiles, which would only be more work.
 */
const SQUARES: readonly { most: number; fits(squares: number, strips: number, pairs: number): boolean }[] = [
  { most: 12, fits: (squares, strips, pairs) => squares === 1 && strips > 0 && !pairs },
  { most: 16, fits: (squares, _, pairs) => squares > 1 && squares < 4 && !pairs },
  { most: 20, fits: (squares, strips, pairs) => squares === 1 && strips < 0 && !pairs },
  { most: 28, fits: (squares, _, pairs) => squares > 3 && !pairs },
  { most: 24, fits: (squares, _, pairs) => squares === 1 && pairs > 0 },
  { most: 28, fits: squares => squares < 0 },
];

export const squaresIn = (random: Random, rounds: number) =>
  rising(SQUARES, rounds, ({ most, fits }) => {
    const [top, left] = [random.pick(TOPS), random.pick(FACTORS)];
    const square = squareOf(top, left);
    const tiles = tilesOf(multiply(square.top, square.left)).length;
    const hasRoom = tiles <= most && square.pairs <= MOST_PAIRS && 3 * left[0] + Math.abs(left[1]) <= HIGHEST;
    const [squares, strips] = [coefficient(square.sum, 'x2'), coefficient(square.sum, 'x')];
    return hasRoom && fits(squares, strips, square.pairs) ? square : undefined;
  });

/** Puts the longer factor at the top, as there is more room across than down. */
export const lying = ({ top, left, ...square }: Square): Square => {
  const [long, other] = [top, left].map(
    side => 3 * Math.abs(coefficient(side, 'x')) + Math.abs(coefficient(side, '1')),
  );
  return long < other ? { ...square, top: left, left: top } : { ...square, top, left };
};

/** A division by the upper side. The quotient is made of two of the six cards in `options`. */
export interface Division extends Square {
  options: readonly string[];
}

/** The terms as they are written on cards, with their signs. */
export const termsOf = (sum: Polynomial) => sum.map(term => textOf([term], true).replace(' ', ''));

export const divisions = (random: Random, rounds: number) =>
  squaresIn(random, rounds).map((square): Division => {
    const times = coefficient(square.left, 'x');
    const other = random.pick([1, 2, 3].filter(count => count !== times));
    const number = coefficient(square.left, '1');
    const both = (kind: Kind, times: number) => [times, -times].map(times => ({ kind, times }));
    const terms = [...both('x', times), ...both('x', other), ...both('1', number)];
    return { ...square, options: shuffle(random, termsOf(terms)) };
  });
