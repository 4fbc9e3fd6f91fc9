// Two cards with thumbs for yes and no.
import { choose, pick } from '../../widgets/answers/choose';
import type { Card } from '../../widgets/look/card';
import type { Stage } from '../../widgets/stage/stage';
import { Tick } from '../../widgets/stage/tick';

export class ThumbCards {
  private readonly tick: Tick;
  private readonly cards: readonly Card[];

  constructor(private readonly stage: Stage<'factors'>) {
    this.tick = new Tick(stage);
    this.cards = (['yes', 'no'] as const).map((name, i) => {
      const card = stage.card(690 + i * 89, 458, '', { width: 82, height: 82, radius: 41 }).setName(name);
      card.add(stage.picture(i ? 'thumb-down' : 'thumb-up', 0, 0, 54));
      return card.setVisible(false);
    });
  }

  /** Waits until the child has judged whether something is so, and tapped the tick. The cards stay until they are hidden. */
  async judged(isSo: boolean) {
    const right = this.show(isSo);
    const given = await choose(this.stage, this.cards, this.tick, right);
    this.tick.awake = given.right;
    return given;
  }

  /** Waits for the judgement without a tick. In a longer row of trials one tap is enough. */
  tapped(isSo: boolean) {
    const right = this.show(isSo);
    return pick(this.stage, this.cards, right);
  }

  private show(isSo: boolean) {
    for (const card of this.cards) card.setVisible(true);
    return this.cards[isSo ? 0 : 1];
  }

  /** Hides the cards while there is nothing to judge yet. */
  wait() {
    this.hide();
    this.tick.awake = false;
  }

  hide() {
    for (const card of this.cards) {
      card.setVisible(false);
      card.mood = 'plain';
    }
  }
}
