// Polynomials in x and y up to the second degree, and the algebra tiles that show them.
import type { Random } from '../chance';

/** The kinds of tiles, in the order in which their terms are written. */
export const KINDS = ['x2', 'xy', 'y2', 'x', 'y', '1'] as const;
export type Kind = (typeof KINDS)[number];
export type Side = 'x' | 'y' | '1';

/** The sides of each tile. Its area is their product, which is the term that it stands for. */
export const SIDES: Record<Kind, readonly [Side, Side]> = {
  x2: ['x', 'x'],
  xy: ['x', 'y'],
  y2: ['y', 'y'],
  x: ['x', '1'],
  y: ['y', '1'],
  1: ['1', '1'],
};
export const NAMES: Record<Kind, string> = { x2: 'x²', xy: 'xy', y2: 'y²', x: 'x', y: 'y', 1: '' };

/** A term such as −3x: the kind `x`, −3 times. */
export interface Term {
  kind: Kind;
  times: number;
}
/** A sum as it is written. It can have several terms of the same kind. */
export type Polynomial = readonly Term[];

/** The signs of tiles: green ones are minus, pink ones plus. */
export const SIGNS = [-1, 1] as const;
/** A term with the coefficient 1 or −1. */
export interface Tile extends Term {
  times: (typeof SIGNS)[number];
}

export const polynomial = (times: Partial<Record<Kind, number>>): Polynomial =>
  KINDS.flatMap(kind => (times[kind] ? [{ kind, times: times[kind] }] : []));

/** The total coefficient of a kind. */
export const coefficient = (sum: Polynomial, kind: Kind) =>
  sum.reduce((total, term) => (term.kind === kind ? total + term.times : total), 0);

/** Adds like terms and drops those that cancel out. */
export const simplify = (sum: Polynomial) =>
  polynomial(Object.fromEntries(KINDS.map(kind => [kind, coefficient(sum, kind)])));

export const add = (first: Polynomial, second: Polynomial): Polynomial => [...first, ...second];

export const negate = (sum: Polynomial): Polynomial => sum.map(({ kind, times }) => ({ kind, times: -times }));

/** Multiplies each term by each, without adding like terms: the area grid shows the result tile by tile. */
export const multiply = (first: Polynomial, second: Polynomial): Polynomial =>
  first.flatMap(one => second.map(other => product(one, other)));

/** Multiplies two terms: x times y is xy. */
export function product(one: Term, other: Term): Term {
  const letters = [...SIDES[one.kind], ...SIDES[other.kind]].filter(side => side !== '1').sort();
  const kind = KINDS.find(kind => SIDES[kind].filter(side => side !== '1').join() === letters.join());
  if (!kind) throw new Error(`No tile shows ${textOf([one])} times ${textOf([other])}`);
  return { kind, times: one.times * other.times };
}

/** Writes a polynomial as in a book: 2x² − x + 1. With `after`, it begins with a sign: + 2x² − x + 1. */
export const textOf = (sum: Polynomial, after = false) =>
  sum.map(({ kind, times }, i) => sign(times, after || i > 0) + unsigned(kind, Math.abs(times))).join(' ') || '0';
const sign = (times: number, apart: boolean) => (apart ? (times < 0 ? '− ' : '+ ') : times < 0 ? '−' : '');
const unsigned = (kind: Kind, times: number) => (times === 1 && kind !== '1' ? '' : times) + NAMES[kind];

/** Reads a typed term, such as 2x, −x or +3. */
export function read(words: string): Term {
  const digits = words.replace('x', '').replace('−', '-');
  return { kind: words.endsWith('x') ? 'x' : '1', times: Number(/\d/.test(digits) ? digits : `${digits}1`) };
}

/** The tiles that show a sum, term by term. */
export const tilesOf = (sum: Polynomial): Tile[] =>
  sum.flatMap(({ kind, times }) =>
    Array.from({ length: Math.abs(times) }, () => ({ kind, times: times < 0 ? -1 : 1 })),
  );

export const alike = (one: Term, other: Term) => one.kind === other.kind && one.times === other.times;

/** Removes one tile from a heap for each equal tile among the others. */
export function without<T extends Tile>(heap: readonly T[], others: readonly Tile[]): T[] {
  const left = [...others];
  return heap.filter(tile => {
    const found = left.findIndex(other => alike(tile, other));
    if (found >= 0) left.splice(found, 1);
    return found < 0;
  });
}

/** Whether the heap has exactly the tiles of the sum. */
export const shows = (heap: readonly Tile[], sum: Polynomial) =>
  heap.length === tilesOf(sum).length && !without(heap, tilesOf(sum)).length;

/**
 * Finds the zero pairs of a heap: a pink and a green tile of the same kind. They are grouped into steps, with one pair of each
 * kind in a step. The first tile of a pair was laid later; it slides onto the second one.
 */
export function zeroPairs<T extends Tile>(heap: readonly T[]): [mover: T, partner: T][][] {
  const pairs = KINDS.map(kind => {
    const like = heap.filter(tile => tile.kind === kind);
    const partners = like.filter(tile => tile.times === like[0].times).reverse();
    const movers = like.filter(tile => tile.times !== like[0].times).reverse();
    return movers.slice(0, partners.length).map((mover, i): [T, T] => [mover, partners[i]]);
  });
  const most = Math.max(...pairs.map(({ length }) => length));
  return Array.from({ length: most }, (_, i) => pairs.flatMap(list => list.slice(i, i + 1)));
}

/** Draws a polynomial with a term of each given kind. `most` has the largest coefficients. */
export const anyPolynomial = (random: Random, most: Partial<Record<Kind, number>>): Polynomial =>
  polynomial(most).map(({ kind, times }) => ({ kind, times: random.between(1, times) * random.sign() }));
