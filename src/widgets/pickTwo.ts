// Two things that belong together: the child marks them and ticks. A third mark takes the oldest away.
import type { Card } from './card';
import { play } from './sounds';
import type { Stage, Thing } from './stage';
import type { Tick } from './tick';

/** The two cards at the tick. `right` are two that would be right; `show` draws what is marked besides the cards. */
export async function pickTwo(
  stage: Stage,
  cards: readonly Card[],
  tick: Tick,
  right: readonly Card[],
  show: (marked: readonly Card[]) => void = () => {},
): Promise<readonly Card[]> {
  let marked: readonly Card[] = [];
  for (;;) {
    for (const card of cards) card.mood = marked.includes(card) ? 'focus' : 'plain';
    show(marked);
    tick.awake = marked.length === 2;
    const touched = await stage.touch<Thing>(
      [...cards, tick],
      () => cards.find(card => marked.includes(card) !== right.includes(card)) ?? tick,
    );
    play('click');
    if (touched === tick) return marked;
    const card = touched as Card;
    marked = marked.includes(card) ? marked.filter(other => other !== card) : [...marked, card].slice(-2);
  }
}
