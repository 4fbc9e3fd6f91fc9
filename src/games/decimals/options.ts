// Moves cards to other places after a wrong answer, so that the child doesn't just try one after another.
import type { Card } from '../../widgets/look/card';
import type { Stage } from '../../widgets/stage/stage';

export async function changePlaces(stage: Stage, cards: readonly Card[]) {
  const spots = cards.map(({ x, y }) => ({ x, y }));
  await Promise.all(cards.map((card, i) => stage.glide(card, spots[(i + 1) % spots.length], 300)));
}
