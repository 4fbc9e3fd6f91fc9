// What can be had for the coins, one thing after another.
import type { Stage } from '../../widgets/stage/stage';
import type { CoinMachine } from './machine';
import { type Shop, WISHES } from './wishes';

export class Gifts {
  /** So many were had in the questions before. */
  private count = 0;

  /** The question is over. */
  after(isRight: boolean) {
    if (isRight) this.count++;
    return this;
  }

  /** The animal with the coins dreams of the next one. */
  show(stage: Stage<'coins'>, machine: CoinMachine) {
    const wishes = WISHES[stage.place as Shop];
    machine.wish(stage.picture(`wish-${wishes[this.count % wishes.length]}`, 0, 0));
  }
}
