// Numbers above and below zero: writes them with their sign, calculates with them, and counts from one to another.

export const signed = (number: number) => (number ? (number < 0 ? '−' : '+') : '') + Math.abs(number);

/** Reads a number that was written like that, or typed. */
export const numberOf = (words: string) => Number(words.replace('−', '-'));

/** A sum, difference, product or quotient of two numbers. */
export interface Calculation {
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
export const resultOf = ({ first, sign, second }: Calculation) => RESULTS[sign](first, second);

/** Writes a calculation as a book does: +4 − (−3) = */
export const sentence = ({ first, sign, second }: Calculation) => [signed(first), sign, `(${signed(second)})`, '='];

/** Returns the numbers on which one steps when counting from one number to another, the last one included. */
export const numbersTo = (from: number, to: number) =>
  Array.from({ length: Math.abs(to - from) }, (_, i) => from + (i + 1) * Math.sign(to - from));
