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
/** How many times as high as other things a friend is, with the room for long ears. */
const EARS = 1.2;

/** `size` is the longer side. */
export function weighed(stage: Stage<'weight'>, name: ThingName, { x, y }: Spot, size: number): Thing {
  const animal = ANIMALS[name];
  if (!animal) return stage.picture(`thing-${name}`, x, y, size);
  return new Friend(stage, animal, { x, y: y + (EARS * size) / 2 }, EARS * size);
}
