// Shares tens and ones among some places, without any drawing. However the coins lie, it knows the next step to a fair share.
import { columnsOf, TEN, worth } from '../../maths/columns';

export interface Share {
  amount: number;
  trays: 2 | 3 | 4;
}

/** The index of the machine among the places of the coins. The trays count from 1. */
export const MACHINE = 0;

/** One step of sharing: a coin goes from one place to another, or a ten in the machine is changed into ones. */
export type Deal = { value: number; from: number; to: number } | 'change';

export class CoinShares {
  /** The number of coins in the machine and in each tray, the ones first. */
  readonly places: number[][];

  constructor(
    amount: number,
    private readonly trays: number,
  ) {
    this.places = [columnsOf(amount, 2), ...Array.from({ length: trays }, () => [0, 0])];
  }

  /** Whether a ten can be changed: only when the tens cannot be shared evenly. */
  get canChange() {
    return this.places[MACHINE][1] > 0 && this.count(1) % this.trays > 0;
  }

  do(deal: Deal) {
    const { places } = this;
    if (deal === 'change') {
      places[MACHINE][1]--;
      places[MACHINE][0] += TEN;
    } else {
      places[deal.from][deal.value]--;
      places[deal.to][deal.value]++;
    }
  }

  /** Returns where a tapped coin goes: back from a tray, or to the tray that has least. A ten left over is changed. */
  tapped(value: number, from: number): Deal {
    if (from !== MACHINE) return { value, from, to: MACHINE };
    const [machine, ...trays] = this.places;
    const isLeft = machine[1] < this.trays && trays.every(tray => tray[1] === trays[0][1]);
    if (value === 1 && isLeft) return 'change';
    const values = trays.map(worth);
    return { value, from, to: 1 + values.indexOf(Math.min(...values)) };
  }

  /** Returns the next step to a fair share, or nothing when each tray has the same and the rest is too small. */
  next(): Deal | undefined {
    const spare = this.count(1) % this.trays;
    const fair = [this.count(0) + TEN * spare, this.count(1)].map(count => Math.floor(count / this.trays));
    for (const value of [1, 0]) {
      const held = this.places.map(coins => coins[value]);
      const trays = held.slice(1);
      const poor = 1 + trays.indexOf(Math.min(...trays));
      const rich = 1 + trays.indexOf(Math.max(...trays));
      const isPoor = held[poor] < fair[value];
      if (held[rich] > fair[value]) return { value, from: rich, to: isPoor ? poor : MACHINE };
      if (isPoor && held[MACHINE] > 0) return { value, from: MACHINE, to: poor };
      if (value === 1 && spare > 0) return 'change';
    }
  }

  private count(value: number) {
    return this.places.reduce((sum, coins) => sum + coins[value], 0);
  }
}
