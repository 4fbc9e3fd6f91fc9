// The plan of a market trip: three stalls, seven purchases, and the rickshaw in the end. Whatever notes the child pays with,
// its wallet is always rich enough. No drawing here.
import { type Random, shuffle } from '../chance';
import { fewest, type Notes, payment, total, type Value, without } from './money';

/** What stands on each stall. */
export const STALLS = [
  ['mango', 'pineapple', 'watermelon'],
  ['ear-of-corn', 'eggplant', 'coconut'],
  ['kite', 'soccer-ball', 'teddy-bear'],
] as const;
export type Good = (typeof STALLS)[number][number];

export interface Purchase {
  bought: Good | 'rickshaw';
  count: number;
  /** For one of them. */
  rate: number;
}

/** One star. The wallet is what the child holds if it paid as planned so far. */
export interface Stop {
  at: 'stall' | 'home';
  /** From home the child takes its money along; to a new stall it rides. */
  comes?: 'from home' | 'from stall';
  wallet: Notes;
  /** What one of each good costs, stall by stall. */
  tags: readonly (readonly number[])[];
  /** All that is to be paid on the trip, and how much of it is done. */
  list: readonly Purchase[];
  done: number;
  pays: number;
  /** A note that the child is handed first: to change it into smaller ones, or to pay with it alone. */
  given?: Value;
}

/** What the child gets at home. It pays the first five purchases, whatever they cost. */
const ALLOWANCES: readonly Notes[] = [
  [100, 50, 50, 20, 20, 10, 5, 5],
  [100, 100, 20, 20, 10, 10, 5, 2],
  [200, 20, 20, 10, 10, 5, 5, 2],
];
const DEAREST = 50;

const RATES = [
  [10, 15, 20, 25],
  [15, 20, 25, 30],
  [25, 30, 35, 40],
];
/** How many goods the child buys at each stall. */
const BUYS = [2, 2, 3];

/** How the eight payments follow one another. */
const STOPS: readonly Pick<Stop, 'at' | 'comes' | 'pays' | 'given'>[] = [
  { at: 'stall', comes: 'from home', pays: 1 },
  { at: 'stall', pays: 1 },
  { at: 'stall', comes: 'from stall', pays: 2 },
  { at: 'stall', comes: 'from stall', pays: 1 },
  { at: 'stall', pays: 2, given: 100 },
  { at: 'home', comes: 'from stall', pays: 1, given: 100 },
];

export const priceOf = ({ count, rate }: Purchase) => count * rate;

/** The stall of a purchase, by its place in the list. */
export const stallOf = (place: number) => (place < 2 ? 0 : place < 4 ? 1 : 2);

function shopping(random: Random, tags: Stop['tags']): Purchase[] {
  const goods = STALLS.flatMap((stall, i) =>
    shuffle([...stall.entries()], random)
      .slice(0, BUYS[i])
      .map(([place, bought]) => {
        const rate = tags[i][place];
        return { bought, rate, count: random.between(1, Math.min(3, Math.floor(DEAREST / rate))) };
      }),
  );
  // There and back.
  return [...goods, { bought: 'rickshaw', count: 2, rate: random.pick([15, 20, 30, 35, 40]) }];
}

const afterwards = (wallet: Notes, price: number): Notes => {
  const paid = payment(wallet, price)!;
  return [...without(wallet, paid), ...fewest(total(paid) - price)];
};

export function trip(random: Random): Stop[] {
  const tags = RATES.map(rates => shuffle([...rates], random).slice(0, 3));
  const list = shopping(random, tags);
  let wallet = random.pick([...ALLOWANCES]);
  let done = 0;
  return STOPS.map(plan => {
    const stop: Stop = { ...plan, wallet, tags, list, done };
    if (stop.given) wallet = [...wallet, stop.given];
    for (const purchase of list.slice(done, done + stop.pays)) wallet = afterwards(wallet, priceOf(purchase));
    done += stop.pays;
    return stop;
  });
}
