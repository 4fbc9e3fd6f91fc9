// Lets the child mark two cards that belong together.
import type { Card } from '../look/card';
import { sound } from '../stage/sounds';
import type { Stage } from '../stage/stage';
import type { Tick } from '../stage/tick';

/**
 * Returns the two cards that are marked when the child taps the tick. `right` is a right pair; `show` is told which cards are
 * marked. Marking more than `most` cards removes the oldest mark. The tick is awake only with exactly two marks.
 */
export async function pickTwo(
  stage: Stage,
  cards: readonly Card[],
  tick: Tick,
  right: readonly Card[],
  show: (marked: readonly Card[]) => void = () => {},
  most = 2,
  /** The cards that are marked at the start. */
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
