// The four identities, and numbers that are easily reckoned with one of them. Nothing here is drawn.
import { find, type Random, shuffle, some } from '../chance';

/** A side of the square: two letters, the second one added or taken away. */
export interface Sum {
  letters: readonly [string, string];
  sign: 1 | -1;
}

export interface Identity {
  left: Sum;
  top: Sum;
  /** What it begins with. */
  words: string;
  /** The same without brackets; the first one is right. */
  options: readonly [string, string, string];
}

const sum = (letters: string, sign: 1 | -1 = 1): Sum => ({ letters: [letters[0], letters[1]], sign });

export const IDENTITIES: readonly Identity[] = [
  {
    left: sum('ab'),
    top: sum('ab'),
    words: '(a + b)²',
    options: ['a² + 2ab + b²', 'a² + b²', 'a² − 2ab + b²'],
  },
  {
    left: sum('ab', -1),
    top: sum('ab', -1),
    words: '(a − b)²',
    options: ['a² − 2ab + b²', 'a² − b²', 'a² + 2ab + b²'],
  },
  {
    left: sum('ab'),
    top: sum('ab', -1),
    words: '(a + b)(a − b)',
    options: ['a² − b²', 'a² + b²', 'a² − 2ab − b²'],
  },
  {
    left: sum('xa'),
    top: sum('xb'),
    words: '(x + a)(x + b)',
    options: ['x² + xa + xb + ab', 'x² + ab', 'x² + 2ab'],
  },
];

/** An area: the product of two letters with its sign, as on a tile and in a sum. */
export interface Area {
  name: string;
  sign: 1 | -1;
}

export const isSame = (one: Area, other: Area) => one.name === other.name && one.sign === other.sign;
export const wordsOf = ({ name, sign }: Area) => (sign > 0 ? '+' : '−') + name;

/** The tiles along a side. */
export const sidesOf = ({ letters, sign }: Sum): Area[] => letters.map((name, i) => ({ name, sign: i ? sign : 1 }));

/** The four places of the square, row by row. */
export const areasOf = ({ left, top }: Identity): Area[] =>
  sidesOf(left).flatMap(row =>
    sidesOf(top).map(column => ({
      name: row.name === column.name ? `${row.name}²` : [row.name, column.name].sort(byLetter).join(''),
      sign: (row.sign * column.sign) as 1 | -1,
    })),
  );

/** Both sides in brackets: what a square means. */
export const productOf = ({ left, top }: Identity) =>
  [left, top].map(({ letters: [one, other], sign }) => `(${one} ${sign > 0 ? '+' : '−'} ${other})`).join('');

/** x comes before a and b. */
const byLetter = (one: string, other: string) => 'xab'.indexOf(one) - 'xab'.indexOf(other);

/** Something to reckon with the help of an identity. */
interface Evaluation {
  /** As it is asked: "23²". */
  task: string;
  /** Three formulas; the first one fits. */
  formulas: readonly [string, string, string];
  /** What the letters stand for. */
  letters: Readonly<Record<string, number>>;
  value: number;
}

const PLUS = '(a + b)² = a² + 2ab + b²';
const MINUS = '(a − b)² = a² − 2ab + b²';
const SQUARES = 'a² − b² = (a + b)(a − b)';
const PRODUCT = '(x + a)(x + b) = x² + xa + xb + ab';
/** What many believe: the middle term is forgotten. */
const FORGETS = { [PLUS]: '(a + b)² = a² + b²', [MINUS]: '(a − b)² = a² − b²' };

interface Use {
  /** What the formula helps to square or to multiply. */
  task: readonly number[];
  /** The formula with the numbers in place, and its parts. */
  steps: readonly [string, string];
}

const USES: Readonly<Record<string, (...numbers: readonly number[]) => Use>> = {
  [PLUS]: (a, b) => ({ task: [a + b], steps: [`(${a} + ${b})²`, `${a * a} + ${2 * a * b} + ${b * b}`] }),
  [MINUS]: (a, b) => ({ task: [a - b], steps: [`(${a} − ${b})²`, `${a * a} − ${2 * a * b} + ${b * b}`] }),
  [SQUARES]: (a, b) => ({ task: [a, b], steps: [`(${a} + ${b})(${a} − ${b})`, `${a + b} × ${a - b}`] }),
  [PRODUCT]: (x, a, b) => ({
    // Either factor may be called x + a.
    task: [x + Math.min(a, b), x + Math.max(a, b)],
    steps: [`(${x} + ${a})(${x} + ${b})`, `${x * x} + ${x * a} + ${x * b} + ${a * b}`],
  }),
};

/** A formula with numbers for its letters. */
export const use = (formula: string, numbers: readonly number[]) => USES[formula](...numbers);

/** The field whose area is asked: its sides, and the side of the square that is missing in it. */
export function fieldOf({ formulas: [formula], letters }: Evaluation) {
  const [width, other = width] = use(formula, Object.values(letters)).task;
  return formula === SQUARES ? { width, height: width, gap: other } : { width, height: other, gap: 0 };
}

/** 69 is 70 − 1, and 71 − 2 as well; with 69 − 0 nothing would be easier. */
export const splits = (formula: string, numbers: readonly number[], wanted: readonly number[]) =>
  !numbers.includes(0) && String(use(formula, numbers).task) === String(use(formula, wanted).task);

const KINDS = {
  square(random: Random): Evaluation {
    const a = 10 * random.between(2, 9);
    const b = random.between(1, 3) * random.sign();
    const formula = b < 0 ? MINUS : PLUS;
    return {
      task: `${a + b}²`,
      // A square is a product too: (x + a)(x + b) would help as well.
      formulas: [formula, SQUARES, FORGETS[formula]],
      letters: { a, b: Math.abs(b) },
      value: (a + b) ** 2,
    };
  },
  difference(random: Random): Evaluation {
    const [a, b] = find(() => {
      const [a, b] = [random.between(12, 60), random.between(5, 50)];
      return a > b && (a + b) % 10 === 0 ? [a, b] : undefined;
    });
    return {
      task: `${a}² − ${b}²`,
      formulas: [SQUARES, MINUS, PRODUCT],
      letters: { a, b },
      value: a * a - b * b,
    };
  },
  product(random: Random): Evaluation {
    const x = 10 * random.between(1, 9);
    const [a, b] = [random.between(1, 4), random.between(5, 8)];
    return {
      task: `${x + a} × ${x + b}`,
      // 24 × 26 is also 25² − 1.
      formulas: [PRODUCT, PLUS, MINUS],
      letters: { x, a, b },
      value: (x + a) * (x + b),
    };
  },
};

/** Three cards to choose from stand in this order. */
interface Ordered {
  order: readonly number[];
}
const inOrder = <Question>(question: Question, random: Random): Question & Ordered => ({
  ...question,
  order: shuffle(random, [0, 1, 2]),
});

export const identitiesIn = (random: Random, rounds: number) =>
  some(random, IDENTITIES, rounds).map(identity => inOrder(identity, random));

/** Each of them of another kind. */
export const evaluations = (random: Random, rounds: number) =>
  some(random, Object.values(KINDS), rounds).map(make => inOrder(make(random), random));
