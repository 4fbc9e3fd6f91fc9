// The hungry dinosaur that waits for pancakes as wide as a cylinder.
import { Friend } from '../../widgets/friends/friend';
import type { Stage } from '../../widgets/stage/stage';
import { COLUMN } from './ask';

/** Lets the dinosaur wait beside a cylinder. It comes nearer when the pancakes are ready. */
export function waitForPancakes(stage: Stage<'regions'>) {
  const dinosaur = new Friend(stage, 'dinosaur', { x: 98, y: 452 });
  dinosaur.wish(stage.picture('pancakes', 0, 0), 'there').party = { x: 128, y: 470, size: 250 };
  return dinosaur;
}

/** Lets the dinosaur wait below the cards beside the table. */
export const waitBelow = (stage: Stage<'regions'>) => new Friend(stage, 'dinosaur', { x: 716, y: 536 }, 180);

/** Gives the dinosaur its pancakes, in the column. */
export function eatUp(stage: Stage<'regions'>, dinosaur: Friend) {
  const pancakes = stage.picture('pancakes', COLUMN - 54, 250);
  return dinosaur.take(pancakes, 140, { x: COLUMN - 54, y: 330, scale: 1.5 });
}
