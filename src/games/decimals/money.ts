// Notes and coins by their value, in hundredths of a rupee, and the numbers that they show. Nothing here draws.
import { fraction, type LinePart } from '../../widgets/look/writing';
import { type Random, rising } from '../chance';

export interface Value {
  worth: number;
  money: 'money-100' | 'money-10' | 'money-1' | 'coin-tenth' | 'coin-hundredth';
  /** Over its column. */
  head: LinePart;
  /** The head of its column has the colour of its money. */
  color: number;
}

const VALUES: readonly Value[] = [
  { worth: 10_000, money: 'money-100', head: 100, color: 0xcfbcf8 },
  { worth: 1000, money: 'money-10', head: 10, color: 0xf7b994 },
  { worth: 100, money: 'money-1', head: 1, color: 0xe9d98a },
  { worth: 10, money: 'coin-tenth', head: fraction(1, 10), color: 0xf9a8c9 },
  { worth: 1, money: 'coin-hundredth', head: fraction(1, 100), color: 0xffc078 },
];

/** The four columns of a chart, from hundreds or from tens on. */
export const CHARTS = { hundreds: VALUES.slice(0, 4), tens: VALUES.slice(1) };
type ChartName = keyof typeof CHARTS;

export const digitOf = (amount: number, { worth }: Value) => Math.floor(amount / worth) % 10;
export const digitsOf = (amount: number, values: readonly Value[]) => values.map(value => digitOf(amount, value));

export interface Sum {
  amount: number;
  chart: ChartName;
  /** The column that is asked for at the end. */
  column: number;
}

/** Both charts take turns. Later a column in the middle may be empty. */
export const sumsOf = (random: Random, rounds: number) => {
  const steps = Array.from({ length: rounds }, (_, i) => ({
    chart: i % 2 ? ('hundreds' as const) : ('tens' as const),
    mayLack: i > 2,
  }));
  return rising(steps, rounds, ({ chart, mayLack }): Sum => {
    const empty = mayLack ? random.between(1, 2) : -1;
    const column = random.pick([0, 1, 2, 3].filter(column => column !== empty));
    const digits = CHARTS[chart].map((_, i) => (i === empty ? 0 : random.between(1, 9)));
    const amount = CHARTS[chart].reduce((sum, { worth }, i) => sum + digits[i] * worth, 0);
    return { amount, chart, column };
  });
};
