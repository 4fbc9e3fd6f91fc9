// The form grows, becomes a thing that everybody knows, and somebody is glad to have it.
import { Friend, type FriendName } from '../../widgets/friend';
import { enliven } from '../../widgets/life';
import type { Spot, Stage, Thing } from '../../widgets/stage';
import type { EverydayThing, Form } from './forms';

const SIZE = 250;
/** Above the tray, where somebody may sleep. */
const PLACE: Spot = { x: 300, y: 310 };

export async function become(
  stage: Stage<'shapes'>,
  form: Form,
  thing: EverydayThing,
  { from, after = 0, ms, friend: name }: { from: Thing; after?: number; ms: number; friend: FriendName },
) {
  await stage.pause(after);
  from.setVisible(false);
  const solid = stage.picture(`form-${form}`, from.x, from.y, SIZE);
  const { scale } = solid;
  await stage.tween(solid.setScale(scale / 2), { ...PLACE, scale }, ms);
  const real = stage.picture(thing, PLACE.x, PLACE.y, SIZE).setAlpha(0);
  const friend = new Friend(stage, name, { x: PLACE.x + 214, y: 438 }, 270);
  friend.cheer();
  await Promise.all([stage.tween(solid, { alpha: 0 }, ms), stage.tween(real, { alpha: 1 }, ms)]);
  enliven(real, 'rocks');
}
