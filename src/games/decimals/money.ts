// The values of notes and coins, in hundredths of a rupee, and the numbers that they show.
import { fraction, type LinePart } from '../../widgets/look/writing';
import { type Random, rising } from '../chance';

export interface Value {
  worth: number;
  money: 'money-100' | 'money-10' | 'money-1' | 'coin-tenth' | 'coin-hundredth';
  /** The words above its column. */
  head: LinePart;
  /** The colour of the column's head, which is that of the note or coin. */
  color: number;
}

const VALUES: readonly Value[] = [
  { worth: 10_000, money: 'money-100', head: 100, color: 0xcfbcf8 },
  { worth: 1000, money: 'money-10', head: 10, color: 0xf7b994 },
  { worth: 100, money: 'money-1', head: 1, color: 0xe9d98a },
  { worth: 10, money: 'coin-tenth', head: fraction(1, 10), color: 0xf9a8c9 },
  { worth: 1, money: 'coin-hundredth', head: fraction(1, 100), color: 0xffc078 },
];

/** The four columns of a chart, from hundreds to tenths or from tens to hundredths. */
export const CHARTS = { hundreds: VALUES.slice(0, 4), tens: VALUES.slice(1) };
type ChartName = keyof typeof CHARTS;

export const digitOf = (amount: number, { worth }: Value) => Math.floor(amount / worth) % 10;
export const digitsOf = (amount: number, values: readonly Value[]) => values.map(value => digitOf(amount, value));

export interface Sum {
  amount: number;
  chart: ChartName;
  /** The column whose digit the child is asked for at the end. */
  column: number;
}

/** Draws questions for both charts in turn. Later ones can have a 0 in one of the middle columns. */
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
