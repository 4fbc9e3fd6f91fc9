// Lets a form grow into an everyday thing that keeps its face, while a friend cheers.
import { Friend } from '../../widgets/friends/friend';
import type { FriendName } from '../../widgets/friends/kinds';
import { footing } from '../../widgets/stage/footing';
import { enliven } from '../../widgets/stage/life';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';
import { eyes, mouth } from './alive';
import type { EverydayThing, Form } from './forms';
import { turnOf } from './tryOn';

const SIZE = 250;
/** The middle of the thing, above the tray and beside the task, and the floor on which it stands beside the friend. */
const PLACE: Spot = { x: 300, y: 310 };
const FLOOR = 438;

export async function become(
  stage: Stage<'shapes'>,
  form: Form,
  thing: EverydayThing,
  { from, after = 0, ms, friend: name }: { from: Thing; after?: number; ms: number; friend: FriendName },
) {
  await stage.pause(after);
  from.setVisible(false);
  const ground = footing(stage, { x: PLACE.x, y: FLOOR - 3 }, 0.7 * SIZE)?.setVisible(false);
  const living = stage.part(from.x, from.y);
  const solid = living.picture(`form-${form}`, 0, 0, SIZE);
  // The clock has no hands here, since they would lie on its face.
  const real = living.picture(thing === 'wall-clock' ? 'clock-face' : thing, 0, 0, SIZE).setAlpha(0);
  const face = living.part(0, 8);
  face.box.add([eyes(stage.scene), mouth(stage.scene)]).setScale(2);
  void stage.tween(solid, { angle: turnOf(thing) }, ms);
  await stage.tween(living.box.setScale(0.5), { ...PLACE, scale: 1 }, ms);
  ground?.setVisible(true);
  const friend = new Friend(stage, name, { x: PLACE.x + 214, y: FLOOR }, 270);
  friend.cheer();
  await Promise.all([stage.tween(solid, { alpha: 0 }, ms), stage.tween(real, { alpha: 1 }, ms)]);
  enliven(living.box, 'rocks');
}
