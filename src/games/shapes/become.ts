// The form grows, becomes a thing that everybody knows, and somebody is glad to have it.
import { PALETTE } from '../../widgets/colours';
import { Friend, type FriendName } from '../../widgets/friend';
import { enliven } from '../../widgets/life';
import type { Spot, Stage } from '../../widgets/stage';
import type { EverydayThing, Form } from './forms';

const SIZE = 250;

export async function become(
  stage: Stage<'shapes'>,
  form: Form,
  thing: EverydayThing,
  { from, to, after = 0, ms, friend: name }: { from: Spot; to: Spot; after?: number; ms: number; friend: FriendName },
) {
  await stage.pause(after);
  const light = stage.disc(to.x, to.y, 178, PALETTE.sunPale).setStrokeStyle(8, PALETTE.sun);
  void stage.tween(light.setScale(0), { scale: 1 }, ms, 'Back.easeOut');
  const solid = stage.picture(`form-${form}`, from.x, from.y, SIZE);
  const { scale } = solid;
  await stage.tween(solid.setScale(scale / 2), { ...to, scale }, ms);
  const real = stage.picture(thing, to.x, to.y, SIZE).setAlpha(0);
  const friend = new Friend(stage, name, { x: to.x + 196, y: 520 }, 232);
  friend.cheer();
  await Promise.all([stage.tween(solid, { alpha: 0 }, ms), stage.tween(real, { alpha: 1 }, ms)]);
  enliven(real, 'rocks');
}
