// Polynomials in x and y up to the second degree, and the algebra tiles that show them.
import type { Random } from '../chance';

/** The kinds of tiles, in the order in which terms are written. */
export const KINDS = ['x2', 'xy', 'y2', 'x', 'y', '1'] as const;
export type Kind = (typeof KINDS)[number];
export type Side = 'x' | 'y' | '1';

/** A tile is a rectangle: its area is the product of its sides, which is what it stands for. */
export const SIDES: Record<Kind, readonly [Side, Side]> = {
  x2: ['x', 'x'],
  xy: ['x', 'y'],
  y2: ['y', 'y'],
  x: ['x', '1'],
  y: ['y', '1'],
  1: ['1', '1'],
};
export const NAMES: Record<Kind, string> = { x2: 'x²', xy: 'xy', y2: 'y²', x: 'x', y: 'y', 1: '' };

/** −3x is three times a negative x. */
export interface Term {
  kind: Kind;
  times: number;
}
/** A sum as it is written: like terms may stand apart. */
export type Polynomial = readonly Term[];

/** Green tiles are minus, pink tiles plus. */
export const SIGNS = [-1, 1] as const;
/** A tile is a single term. */
export interface Tile extends Term {
  times: (typeof SIGNS)[number];
}

export const polynomial = (times: Partial<Record<Kind, number>>): Polynomial =>
  KINDS.flatMap(kind => (times[kind] ? [{ kind, times: times[kind] }] : []));

/** The coefficient of a kind, its like terms taken together. */
export const coefficient = (sum: Polynomial, kind: Kind) =>
  sum.reduce((total, term) => (term.kind === kind ? total + term.times : total), 0);

/** Brings like terms together; what cancels out is gone. */
export const simplify = (sum: Polynomial) =>
  polynomial(Object.fromEntries(KINDS.map(kind => [kind, coefficient(sum, kind)])));

export const add = (first: Polynomial, second: Polynomial): Polynomial => [...first, ...second];

export const negate = (sum: Polynomial): Polynomial => sum.map(({ kind, times }) => ({ kind, times: -times }));

/** Each term with each: the sum as the area grid shows it. */
export const multiply = (first: Polynomial, second: Polynomial): Polynomial =>
  first.flatMap(one => second.map(other => product(one, other)));

/** The term whose tile fills the place between two others: x times y is xy. */
export function product(one: Term, other: Term): Term {
  const letters = [...SIDES[one.kind], ...SIDES[other.kind]].filter(side => side !== '1').sort();
  const kind = KINDS.find(kind => SIDES[kind].filter(side => side !== '1').join() === letters.join());
  if (!kind) throw new Error(`No tile shows ${write([one])} times ${write([other])}`);
  return { kind, times: one.times * other.times };
}

/** As it stands in a book: 2x² − x + 1. After other terms it begins with its sign: + 2x² − x + 1. */
export const write = (sum: Polynomial, after = false) =>
  sum.map(({ kind, times }, i) => sign(times, after || i > 0) + size(kind, Math.abs(times))).join(' ') || '0';
const sign = (times: number, apart: boolean) => (apart ? (times < 0 ? '− ' : '+ ') : times < 0 ? '−' : '');
const size = (kind: Kind, times: number) => (times === 1 && kind !== '1' ? '' : times) + NAMES[kind];

/** A term as a child writes it: 2x, −x or +3. */
export function read(words: string): Term {
  const size = words.replace('x', '').replace('−', '-');
  return { kind: words.endsWith('x') ? 'x' : '1', times: Number(/\d/.test(size) ? size : `${size}1`) };
}

/** The tiles that show a sum, term by term. */
export const tilesOf = (sum: Polynomial): Tile[] =>
  sum.flatMap(({ kind, times }) =>
    Array.from({ length: Math.abs(times) }, () => ({ kind, times: times < 0 ? -1 : 1 })),
  );

export const alike = (one: Term, other: Term) => one.kind === other.kind && one.times === other.times;

/** What is left of a heap when its like is taken out for each of the other tiles. */
export function without<T extends Tile>(heap: readonly T[], others: readonly Tile[]): T[] {
  const left = [...others];
  return heap.filter(tile => {
    const found = left.findIndex(other => alike(tile, other));
    if (found >= 0) left.splice(found, 1);
    return found < 0;
  });
}

/** Does this heap show the sum, tile for tile? */
export const shows = (heap: readonly Tile[], sum: Polynomial) =>
  heap.length === tilesOf(sum).length && !without(heap, tilesOf(sum)).length;

/**
 * A pink and a green tile of one kind make zero. Pairs that vanish at the same time stand together: one of each kind.
 * In each pair the later tile comes first; it slides onto its partner.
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

/** A polynomial with a term of every named kind, its coefficient at most so large. */
export const anyPolynomial = (random: Random, most: Partial<Record<Kind, number>>): Polynomial =>
  polynomial(most).map(({ kind, times }) => ({ kind, times: random.between(1, times) * random.sign() }));
