// The gifts that the animal with the coins wishes for, one after another.
import type { Stage } from '../../widgets/stage/stage';
import type { CoinMachine } from './machine';
import { type Shop, WISHES } from './wishes';

export class Gifts {
  /** The number of gifts from earlier questions. */
  private count = 0;

  /** Counts the gift of a question that was answered right. */
  after(isRight: boolean) {
    if (isRight) this.count++;
    return this;
  }

  /** Shows the next gift in the wish of the animal with the coins. */
  show(stage: Stage<'coins'>, machine: CoinMachine) {
    const wishes = WISHES[stage.place as Shop];
    machine.wish(stage.picture(`wish-${wishes[this.count % wishes.length]}`, 0, 0));
  }
}
