// The hungry dinosaur that waits for pancakes as wide as a cylinder.
import { Friend } from '../../widgets/friends/friend';
import type { Stage } from '../../widgets/stage/stage';
import { COLUMN } from './ask';

/** The lower edge of the column beside the table, and the dinosaur's feet when it sits there. */
const EDGE = 402;
const SEAT = 384;

/** Lets the dinosaur wait beside a cylinder. It comes nearer when the pancakes are ready. */
export function waitForPancakes(stage: Stage<'regions'>) {
  const dinosaur = new Friend(stage, 'dinosaur', { x: 98, y: 522 });
  dinosaur.wish(stage.picture('pancakes', 0, 0), 'there').party = { x: 132, y: 522, size: 280 };
  return dinosaur;
}

/** Lets the dinosaur hang on to the lower edge of the column and look over it. */
export const lookOver = (stage: Stage<'regions'>) =>
  new Friend(stage, 'dinosaur', { x: 708, y: EDGE + 160 }).holdOn(
    [-48, 48].map(aside => ({ x: 708 + aside, y: EDGE })),
  );

/** Gives the dinosaur its pancakes, in the column. */
export function eatUp(stage: Stage<'regions'>, dinosaur: Friend) {
  const pancakes = stage.picture('pancakes', COLUMN, 250);
  return dinosaur.take(pancakes, 120, { x: COLUMN, y: SEAT - dinosaur.height / 2, scale: 1 });
}
