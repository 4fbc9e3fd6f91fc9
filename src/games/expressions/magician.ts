// A cat with a top hat asks for a card. When it is the right one, something comes out of the hat.
import { Friend } from '../../widgets/friend';
import { play } from '../../widgets/sounds';
import type { Stage, Thing } from '../../widgets/stage';

const TRICKS = ['dove', 'rabbit', 'flowers', 'parrot'] as const;
const PLACE = { x: 760, y: 526 };
const SIZE = 330;
/** Seen from the cat's middle. */
const BRIM = -46;
const TRICK = { x: 620, y: 236, size: 196 };

export class Magician {
  private readonly cat: Friend;
  private readonly hat: Thing;

  constructor(private readonly stage: Stage<'expressions'>) {
    this.cat = new Friend(stage, 'cat', PLACE, SIZE);
    this.hat = stage.picture('hat', 0, BRIM).setOrigin(0.5, 1);
    this.cat.add(this.hat);
  }

  /** Each time it is something else. */
  async conjure(turn: number) {
    const { stage, cat, hat } = this;
    const trick = stage.picture(TRICKS[turn % TRICKS.length], cat.x, cat.y + BRIM, TRICK.size);
    const { scale } = trick;
    cat.isGlad = true;
    play('pop');
    void stage.tween(hat, { x: 70, y: BRIM - 66, angle: 24 }, 260, 'Back.easeOut');
    await stage.tween(trick.setScale(scale / 4), { x: TRICK.x, y: TRICK.y, scale }, 420, 'Back.easeOut');
  }
}
