// What can be had for the coins, one thing after another.
import type { Stage } from '../../widgets/stage';
import type { CoinMachine } from './machine';
import { type Shop, WISHES } from './wishes';

export class Gifts {
  /** So many were had in the questions before. */
  private count = 0;
  /** The last one has just come. */
  private isNew = false;

  /** The question is over. */
  after(isRight: boolean) {
    if (isRight) this.count++;
    this.isNew = isRight;
    return this;
  }

  /** The animal with the coins dreams of the next one. The last one stays for a moment, over the new coins. */
  show(stage: Stage<'coins'>, machine: CoinMachine) {
    const { count } = this;
    const wishes = WISHES[stage.place as Shop];
    const gift = (count: number) => stage.picture(`wish-${wishes[count % wishes.length]}`, 0, 0);
    machine.wish(gift(count));
    if (!this.isNew) return;
    this.isNew = false;
    machine.leave(gift(count - 1));
  }
}
