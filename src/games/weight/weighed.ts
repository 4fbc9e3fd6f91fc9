// Draws what is weighed. Animals are friends: they look on, and laugh when the answer is right.
import { Friend } from '../../widgets/friends/friend';
import type { FriendName } from '../../widgets/friends/kinds';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';
import type { ThingName } from './questions';

const ANIMALS: Partial<Record<ThingName, FriendName>> = {
  duck: 'duck',
  rooster: 'rooster',
  cat: 'cat',
  dog: 'dog',
  pig: 'pig',
  honeybee: 'bee',
  elephant: 'elephant',
  crocodile: 'crocodile',
};
/** The height of a friend as a multiple of a thing's height, with room for long ears. */
const EARS = 1.2;

/** Draws a thing or an animal. `size` is the pixels of its longer side. */
export function weighed(stage: Stage<'weight'>, name: ThingName, { x, y }: Spot, size: number): Thing {
  const animal = ANIMALS[name];
  if (!animal) return stage.picture(`thing-${name}`, x, y, size);
  return new Friend(stage, animal, { x, y: y + (EARS * size) / 2 }, EARS * size);
}
