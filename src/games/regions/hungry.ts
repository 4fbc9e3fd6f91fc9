// Who is hungry enough for pancakes that are metres wide.
import { popUp } from '../../widgets/stage/joy';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';
import { COLUMN } from './ask';

/** Beside the cylinder. */
export const GUEST: Spot = { x: 82, y: 470 };

/** From near it is large, and its mouth is as full as it can be. */
export async function bite(stage: Stage, guest: Phaser.GameObjects.Image) {
  const { scale } = guest;
  stage.box.bringToTop(guest);
  await stage.tween(guest, { x: GUEST.x + 34, y: GUEST.y - 44, scale: 1.7 * scale }, 400, 'Back.easeOut');
  await chew(stage, guest);
}

/** Beside the table it has enough at last. */
export async function eatUp(stage: Stage<'regions'>) {
  const guest = stage.picture('guest', COLUMN - 20, 274, 246);
  const plate = stage.picture('pancakes', COLUMN + 76, 340);
  await Promise.all([popUp(stage, guest), popUp(stage, plate)]);
  await chew(stage, guest);
}

async function chew(stage: Stage, guest: Thing) {
  for (let i = 0; i < 3; i++) {
    sound('crack');
    await stage.tween(guest, { angle: 12 }, 130);
    await stage.tween(guest, { angle: 0 }, 130);
  }
}
