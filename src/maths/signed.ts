// Whole numbers on both sides of zero: written with their sign, plus in pink and minus in green, reckoned with, and passed one by one.
import { PALETTE } from '../colours';

export const signed = (number: number) => (number ? (number < 0 ? '−' : '+') : '') + Math.abs(number);

/** Reads what is written so, or typed. */
export const numberOf = (words: string) => Number(words.replace('−', '-'));

const COATS = {
  plus: { fill: PALETTE.plus, rim: PALETTE.plusDark, pale: PALETTE.plusPale, ink: PALETTE.plusDark },
  minus: { fill: PALETTE.minus, rim: PALETTE.minusDark, pale: PALETTE.minusPale, ink: PALETTE.minusDark },
  zero: { fill: PALETTE.inkSoft, rim: PALETTE.ink, pale: PALETTE.paper, ink: PALETTE.ink },
};

export const coatOf = (number: number) => COATS[number > 0 ? 'plus' : number < 0 ? 'minus' : 'zero'];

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

/** The numbers that one steps on from one to another. */
export const way = (from: number, to: number) =>
  Array.from({ length: Math.abs(to - from) }, (_, i) => from + (i + 1) * Math.sign(to - from));
