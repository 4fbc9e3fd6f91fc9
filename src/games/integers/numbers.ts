// Whole numbers as heaps of counters of one sign: −5 is five minus counters. All that the child does with counters is
// arithmetic on these numbers; nothing here is drawn.
import { signed } from '../../widgets/signed';

/** Two numbers, and what is done with them. */
export interface Task {
  first: number;
  sign: keyof typeof RESULTS;
  second: number;
}

const RESULTS = {
  '+': (first: number, second: number) => first + second,
  '−': (first: number, second: number) => first - second,
  '×': (first: number, second: number) => first * second,
  '÷': (first: number, second: number) => first / second,
};
export const resultOf = ({ first, sign, second }: Task) => RESULTS[sign](first, second);

/** As it stands in a book: +4 − (−3) = */
export const sentence = ({ first, sign, second }: Task) => [signed(first), sign, `(${signed(second)})`, '='];

/** A plus and a minus make zero: so many pairs vanish when two heaps meet. */
export const zeroPairs = (one: number, other: number) =>
  one * other < 0 ? Math.min(Math.abs(one), Math.abs(other)) : 0;

/** The numbers that one steps on from one to another. */
export const way = (from: number, to: number) =>
  Array.from({ length: Math.abs(to - from) }, (_, i) => from + (i + 1) * Math.sign(to - from));
