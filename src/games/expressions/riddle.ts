// Equations with one letter, as they are written. They are made for a value, and checked by putting a number in.
import { find, type Random } from '../chance';

export interface Riddle {
  words: string;
  value: number;
}

/** The forms of the equations, from easy to hard. */
const FORMS: readonly ((x: number, a: number, b: number) => string | false)[] = [
  (x, _, b) => `x + ${b} = ${x + b}`,
  (x, _, b) => x > b && `x − ${b} = ${x - b}`,
  (x, a) => `${a}x = ${a * x}`,
  (x, a, b) => `${a}x + ${b} = ${a * x + b}`,
  (x, a, b) => a * x > b && `${a}x − ${b} = ${a * x - b}`,
  (x, _, b) => `${x + b} − x = ${b}`,
  (x, a, b) => `${a * x + b} − ${a}x = ${b}`,
];

/** Returns an equation that this value solves. The value is 2 or more. */
export const riddleFor = (random: Random, value: number, form: number, letter = 'x'): Riddle =>
  find(() => {
    const words = FORMS[form](value, random.between(2, 5), random.between(1, 9));
    return words ? { words: words.replace('x', letter), value } : undefined;
  });

/** Whether a number in place of the letter makes the equation true. */
export const solves = (words: string, number: number) => put(words, number).endsWith(` = ${words.split(' = ')[1]}`);

/**
 * Returns the left side with a number in place of the letter, and what it gives. For 3x − 2 = 13 and 4 that is 3 × 4 − 2 = 10.
 */
export function put(words: string, number: number): string {
  const [left] = words.split(' = ');
  const worth = (term: string) => (/[xn]/.test(term) ? (Number.parseInt(term, 10) || 1) * number : Number(term));
  const [first, sign, second = '0'] = left.split(' ');
  const result = worth(first) + (sign === '−' ? -1 : 1) * worth(second);
  const filled = left.replace(/(\d)[xn]/, `$1 × ${number}`).replace(/[xn]/, String(number));
  return `${filled} = ${String(result).replace('-', '−')}`;
}
