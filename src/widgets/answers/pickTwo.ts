// Two things that belong together: the child marks them and ticks.
import type { Card } from '../look/card';
import { sound } from '../stage/sounds';
import type { Stage } from '../stage/stage';
import type { Tick } from '../stage/tick';

/**
 * The two cards at the tick. `right` are two that would be right; `show` draws what is marked besides the cards. One mark more
 * than `most` takes the oldest away; as long as there are three, the tick sleeps.
 */
export async function pickTwo(
  stage: Stage,
  cards: readonly Card[],
  tick: Tick,
  right: readonly Card[],
  show: (marked: readonly Card[]) => void = () => {},
  most = 2,
  /** These are marked from the start. */
  before: readonly Card[] = [],
): Promise<readonly Card[]> {
  let marked = before;
  await stage.untilTick(tick, {
    choice() {
      for (const card of cards) card.mood = marked.includes(card) ? 'focus' : 'plain';
      show(marked);
      return { tap: cards, isReady: marked.length === 2 };
    },
    use({ thing: card }) {
      sound('click');
      marked = marked.includes(card) ? marked.filter(other => other !== card) : [...marked, card].slice(-most);
    },
    next: () => cards.find(card => marked.includes(card) !== right.includes(card)),
  });
  return marked;
}
