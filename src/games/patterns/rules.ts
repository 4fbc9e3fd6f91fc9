// Rules that make one number of another, without any drawing: what goes in, and what comes out.
import { different, type Random, shuffle } from '../chance';

export interface Rule {
  sign: '+' | '−' | '×' | '÷';
  by: number;
}

export const apply = ({ sign, by }: Rule, m: number) => ({ '+': m + by, '−': m - by, '×': m * by, '÷': m / by })[sign];

export const write = ({ sign, by }: Rule) => `m ${sign} ${by}`;

export interface Table {
  rule: Rule;
  /** The first ones are known, the last one is asked. */
  inputs: readonly [number, number, number];
  things: 'ghost' | 'invader';
}

/** Both kinds of sums and of products come, the harder ones last. */
const SIGNS: readonly Rule['sign'][] = ['+', '−', '×', '÷', '×', '÷'];
/** More things than these find no place in the table. */
const MOST = 15;

const INPUTS = Array.from({ length: MOST }, (_, i) => i + 1);

export const tables = (random: Random, rounds: number) =>
  different(rounds, (made): Table | undefined => {
    const sign = SIGNS[made.length];
    const rule = { sign, by: '+−'.includes(sign) ? random.between(4, 8) : random.between(2, 4) };
    // With other things or other known numbers it would be the same question.
    if (made.some(other => write(other.rule) === write(rule))) return;
    const fits = (number: number) => Number.isInteger(number) && number > 0 && number <= MOST;
    const possible = shuffle(
      random,
      INPUTS.filter(m => fits(apply(rule, m))),
    );
    // The asked number lies beyond those that are known; only where it is multiplied it is 1 or 2.
    const asked = sign === '×' ? random.between(1, 2) : Math.max(...possible.slice(0, 3));
    if (made.some(({ rule, inputs }) => rule.sign === sign && inputs[2] === asked)) return;
    const known = possible.filter(m => m !== asked).slice(0, 2);
    const [one, two] = known.sort((a, b) => a - b);
    return two ? { rule, inputs: [one, two, asked], things: random.pick(['ghost', 'invader'] as const) } : undefined;
  });
