// The figures that lie within each other. Each pair has two questions.
import { find, type Random, shuffle } from '../chance';
import { type Figure, fitsInto, formulasOf, type Kind, type Measures } from './figure';

const OUTER: Partial<Record<Kind, readonly Measures[]>> = {
  square: [{ a: 5 }, { a: 6 }, { a: 7 }, { a: 8 }],
  rectangle: [
    { l: 7, b: 5 },
    { l: 8, b: 5 },
    { l: 8, b: 6 },
    { l: 9, b: 6 },
    { l: 9, b: 7 },
  ],
  parallelogram: [4, 5, 6, 7, 8].flatMap(b => [4, 5, 6, 7, 8].map(h => ({ b, h, s: h + 0.5 }))),
};

/** The figures that can lie within others. The lengths of their slanting sides are also easy to work with. */
const INNER: readonly Figure[] = [
  { kind: 'square', sizes: { a: 2 } },
  { kind: 'rectangle', sizes: { l: 2, b: 1 } },
  { kind: 'rectangle', sizes: { l: 3, b: 1 } },
  { kind: 'rectangle', sizes: { l: 4, b: 1 } },
  { kind: 'rectangle', sizes: { l: 5, b: 1 } },
  { kind: 'rectangle', sizes: { l: 3, b: 2 } },
  { kind: 'rectangle', sizes: { l: 4, b: 2 } },
  { kind: 'rectangle', sizes: { l: 5, b: 2 } },
  { kind: 'parallelogram', sizes: { b: 3, h: 2, s: 2.5 } },
  { kind: 'parallelogram', sizes: { b: 4, h: 2, s: 2.5 } },
  { kind: 'triangle', sizes: { b: 3, h: 2, s: 2.5 } },
  { kind: 'triangle', sizes: { b: 6, h: 4, s: 5 } },
];

const LOW: readonly Figure[] = [
  { kind: 'rectangle', sizes: { l: 2, b: 1 } },
  { kind: 'parallelogram', sizes: { b: 2, h: 1, s: 1.5 } },
];
/** The figures that can lie in a circle, by its radius. Most of the circle is left. */
const IN_CIRCLE: Readonly<Record<number, readonly Figure[]>> = {
  2: LOW,
  3: LOW,
  4: [
    ...LOW,
    { kind: 'square', sizes: { a: 2 } },
    { kind: 'rectangle', sizes: { l: 3, b: 1 } },
    { kind: 'rectangle', sizes: { l: 3, b: 2 } },
    { kind: 'parallelogram', sizes: { b: 2, h: 2, s: 2.5 } },
    { kind: 'parallelogram', sizes: { b: 3, h: 1, s: 1.5 } },
    { kind: 'parallelogram', sizes: { b: 3, h: 2, s: 2.5 } },
    { kind: 'triangle', sizes: { b: 3, h: 2, s: 2.5 } },
  ],
};

/** For each kind of figure, the kinds that can lie within it. */
const HOLDS: Partial<Record<Kind, readonly Kind[]>> = {
  square: ['parallelogram', 'triangle'],
  rectangle: ['parallelogram', 'triangle'],
  parallelogram: ['square', 'rectangle', 'triangle'],
};

interface NestedFigures {
  outer: Figure;
  inner: Figure;
}
/** Asks for both perimeters and for the longer one. `order` is that of the cards. */
export interface Comparison extends NestedFigures {
  order: readonly (keyof NestedFigures)[];
}
/** Asks what is left when the inner figure is cut out. For each figure there are formulas to choose from. */
export interface Remainder extends NestedFigures {
  formulas: readonly (readonly string[])[];
}

/** Returns an inner figure for each outer one. All are different, and if possible of different kinds. */
function fill(outers: readonly Figure[], random: Random): NestedFigures[] | undefined {
  const pairs: NestedFigures[] = [];
  for (const outer of outers) {
    const others = whatFits(outer).filter(figure => pairs.every(({ inner }) => inner !== figure));
    const fresh = others.filter(({ kind }) => pairs.every(({ inner }) => inner.kind !== kind));
    if (!others.length) return undefined;
    pairs.push({ outer, inner: random.pick(fresh.length ? fresh : others) });
  }
  return pairs;
}

/** Draws three pairs of figures, each with two questions. */
export const questions = (outers: (random: Random) => readonly Figure[]) => (random: Random) =>
  find(() => fill(outers(random), random)).flatMap(({ outer, inner }): (Comparison | Remainder)[] => [
    { outer, inner, order: shuffle(random, ['outer', 'inner']) },
    { outer, inner, formulas: [outer, inner].map(figure => shuffle(random, formulasOf(figure))) },
  ]);

const whatFits = (outer: Figure) =>
  outer.kind === 'circle'
    ? IN_CIRCLE[outer.sizes.r]
    : INNER.filter(figure => HOLDS[outer.kind]?.includes(figure.kind) && fitsInto(figure, outer));

export const withCorners = (random: Random) =>
  shuffle(random, Object.keys(OUTER) as Kind[]).map(
    (kind): Figure => ({
      kind,
      sizes: random.pick([...OUTER[kind]!]),
    }),
  );
export const circles = (random: Random) =>
  shuffle(random, [2, 3, 4]).map((r): Figure => ({ kind: 'circle', sizes: { r } }));
