// The rules of the number machine, such as m + 5, and the questions about them.
import { different, type Random, shuffle } from '../chance';

export interface Rule {
  sign: '+' | '−' | '×' | '÷';
  by: number;
}

export const apply = ({ sign, by }: Rule, m: number) => ({ '+': m + by, '−': m - by, '×': m * by, '÷': m / by })[sign];

export const textOf = ({ sign, by }: Rule) => `m ${sign} ${by}`;

export interface Table {
  rule: Rule;
  /** Two inputs whose results are shown, and one whose result the child finds. */
  inputs: readonly [number, number, number];
  things: 'ghost' | 'invader';
}

/** The signs in the order of the questions: each comes once before × and ÷ come again. */
const SIGNS: readonly Rule['sign'][] = ['+', '−', '×', '÷', '×', '÷'];
/** The highest number in a table; more things have no room there. */
const MOST = 15;

const INPUTS = Array.from({ length: MOST }, (_, i) => i + 1);

export const tables = (random: Random, rounds: number) =>
  different(rounds, (made): Table | undefined => {
    const sign = SIGNS[made.length];
    const rule = { sign, by: '+−'.includes(sign) ? random.between(4, 8) : random.between(2, 4) };
    // A rule that has come before would be the same question, whatever its numbers.
    if (made.some(other => textOf(other.rule) === textOf(rule))) return;
    const fits = (number: number) => Number.isInteger(number) && number > 0 && number <= MOST;
    const possible = shuffle(
      random,
      INPUTS.filter(m => fits(apply(rule, m))),
    );
    // The asked number is higher than the known ones. For multiplication it is 1 or 2, to keep the result small.
    const asked = sign === '×' ? random.between(1, 2) : Math.max(...possible.slice(0, 3));
    if (made.some(({ rule, inputs }) => rule.sign === sign && inputs[2] === asked)) return;
    const known = possible.filter(m => m !== asked).slice(0, 2);
    const [one, two] = known.sort((a, b) => a - b);
    return two ? { rule, inputs: [one, two, asked], things: random.pick(['ghost', 'invader'] as const) } : undefined;
  });
