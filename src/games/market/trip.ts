// The plan of a market trip, without drawing: the ride there, seven things at three stalls, and the ride home. The money is
// enough, whatever notes the child pays with.
import { type Random, some } from '../chance';
import { fewest, type Notes, payment, priceOf, total, type Value, without } from './money';

/** Places along the road, in their order, with what they sell. */
export const STALLS = {
  fruit: ['mango', 'pineapple', 'watermelon'],
  vegetables: ['ear-of-corn', 'eggplant', 'coconut'],
  toys: ['kite', 'soccer-ball', 'teddy-bear'],
} as const;
type Stall = keyof typeof STALLS;
type Good = (typeof STALLS)[Stall][number];
export const PLACES = ['home', 'fruit', 'vegetables', 'toys'] as const satisfies readonly ('home' | Stall)[];
export type RoadPlace = (typeof PLACES)[number];

export interface Purchase {
  /** A ride is paid by its kilometres or by the seats. */
  bought: Good | 'km' | 'seat';
  count: number;
  /** The price of one of them. */
  rate: number;
}
/** Purchases that are paid together. */
export type Bill = readonly Purchase[];

/** A stop of the trip, for one star. */
export interface Stop {
  at: RoadPlace;
  /** The place from which the rickshaw comes. */
  from?: RoadPlace;
  /** The money of a child that has paid as planned so far. */
  wallet: Notes;
  /** A note that the child gets first, either to change it or to pay with it alone. */
  given?: Value;
  /** The price of each good at the stall. */
  tags: readonly number[];
  /** All purchases of the trip, and the number of those that are paid. */
  list: readonly Purchase[];
  done: number;
  bills: readonly Bill[];
}

/** The money that the child may get at home. It is enough for the first five bills. */
const ALLOWANCES: readonly Notes[] = [
  [100, 50, 50, 20, 20, 10, 5, 5],
  [100, 100, 20, 20, 10, 10, 5, 2],
  [200, 20, 20, 10, 10, 5, 5, 2],
];
const DEAREST = 50;

const RATES: Record<Stall, readonly number[]> = {
  fruit: [10, 15, 20, 25],
  vegetables: [15, 20, 25, 30],
  toys: [25, 30, 35, 40],
};
/** The number of different goods that the child buys at each stall. */
const BUYS: Record<Stall, number> = { fruit: 3, vegetables: 2, toys: 2 };

/** Kilometres and prices of the first ride. The way home is three times as long and costs 90, so 10 of a 100 note come back. */
const METERED = [
  { count: 2, rate: 15 },
  { count: 3, rate: 10 },
];
const SEATS = [5, 6, 8, 10];

/** All stops in their order. A bill is the number of purchases that it pays. */
const STOPS: readonly { at: RoadPlace; from?: RoadPlace; given?: readonly Value[]; bills: readonly number[] }[] = [
  { at: 'home', bills: [1] },
  { at: 'fruit', from: 'home', bills: [1, 1, 1] },
  { at: 'vegetables', from: 'fruit', bills: [1] },
  { at: 'vegetables', given: [100, 200], bills: [1] },
  { at: 'toys', from: 'vegetables', bills: [2] },
  { at: 'home', from: 'toys', given: [100], bills: [1] },
];

function shopping(random: Random, tags: Record<Stall, readonly number[]>): Purchase[] {
  const goods = (Object.keys(STALLS) as Stall[]).flatMap(stall =>
    some(random, [...STALLS[stall].entries()], BUYS[stall]).map(([place, bought]) => {
      const rate = tags[stall][place];
      const most = Math.min(3, Math.floor(DEAREST / rate));
      // One piece alone would be too easy, since its tag tells the price.
      return { bought, count: random.between(Math.min(2, most), most), rate };
    }),
  );
  const metered = random.pick(METERED);
  const there: Purchase = random.pick([
    { bought: 'km', ...metered },
    { bought: 'seat', count: random.between(2, 4), rate: random.pick(SEATS) },
  ]);
  return [there, ...goods, { bought: 'km', count: 3 * metered.count, rate: metered.rate }];
}

const afterwards = (wallet: Notes, price: number): Notes => {
  const paid = payment(wallet, price)!;
  return [...without(wallet, paid), ...fewest(total(paid) - price)];
};

export function trip(random: Random): Stop[] {
  const draw = (stall: Stall) => some(random, RATES[stall], STALLS[stall].length);
  const tags = { fruit: draw('fruit'), vegetables: draw('vegetables'), toys: draw('toys') };
  const list = shopping(random, tags);
  let wallet = random.pick([...ALLOWANCES]);
  let done = 0;
  return STOPS.map(({ at, from, given, bills }) => {
    const before = { wallet, done };
    const stop: Stop = {
      at,
      from,
      ...before,
      given: given && random.pick([...given]),
      tags: at === 'home' ? [] : tags[at],
      list,
      bills: bills.map(count => {
        done += count;
        return list.slice(done - count, done);
      }),
    };
    if (stop.given) wallet = [...wallet, stop.given];
    for (const bill of stop.bills) wallet = afterwards(wallet, priceOf(bill));
    return stop;
  });
}
