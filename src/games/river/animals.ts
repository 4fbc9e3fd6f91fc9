// The movements of the kingfisher and the fish.
import { PALETTE } from '../../colours';
import { Friend } from '../../widgets/friends/friend';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';

/** Draws a kingfisher that beats its wings. */
export function flyer(stage: Stage<'river'>, { x, y }: Spot): Thing {
  const bird = stage.part(x, y);
  bird.picture('flying', 0, 0);
  const wing = bird.picture('wing', -2, 2);
  const beat = async () => {
    for (;;) for (const scaleY of [-0.7, 1]) await stage.tween(wing, { scaleY: scaleY * wing.scaleX }, 150);
  };
  void beat();
  return bird.box.setSize(110, 60).setName('flying');
}

/** Lets an animal move to and fro for ever. `speed` is in pixels per second. */
export async function roam(stage: Stage, animal: Thing, speed: number, [left, right]: readonly [number, number]) {
  const { scaleX } = animal;
  for (;;) {
    for (const x of [right, left]) {
      animal.scaleX = x === right ? scaleX : -scaleX;
      await stage.tween(animal, { x }, (Math.abs(x - animal.x) / speed) * 1000, 'Linear');
    }
  }
}

/** Lets the bird fly a loop. */
export async function loop(stage: Stage, bird: Thing) {
  const { y } = bird;
  sound('spin');
  void stage.tween(bird, { angle: bird.scaleX < 0 ? 360 : -360 }, 800);
  await stage.tween(bird, { y: Math.max(y - 40, 90) }, 400, 'Quad.easeOut');
  await stage.tween(bird, { y }, 400, 'Quad.easeIn');
}

/** Draws rings on the water where something breaks its surface. */
function ripple(stage: Stage, x: number, y: number) {
  for (const i of [0, 1, 2]) {
    const wave = stage
      .add(stage.scene.add.ellipse(x, y, 120, 26))
      .setStrokeStyle(6, PALETTE.paper)
      .setScale(0.2);
    void stage.pause(160 * i).then(() => stage.tween(wave, { scale: 1.3 - 0.2 * i, alpha: 0 }, 900, 'Quad.easeOut'));
  }
}

/** The height of the large kingfisher, in pixels. */
export const HUNTER = 200;

/**
 * Lets the kingfisher leave its branch, catch the fish and come back with it. Its feet are on `branch` then. `water` is the
 * height of the surface.
 */
export async function dive(stage: Stage<'river'>, fish: Thing, hunter: Thing, branch: Spot, water: number) {
  stage.halt(fish, hunter);
  const { x, y } = hunter.setVisible(false);
  const bird = flyer(stage, { x, y });
  bird.angle = 40;
  const ring = () => ripple(stage, fish.x - 70, water);
  void stage.pause(360).then(ring);
  await stage.glide(bird, { x: fish.x - 56, y: fish.y - 20 }, 600);
  sound('splash');
  bird
    .setAngle(14)
    .setScale(-1, 1)
    .setX(fish.x + 56);
  void stage.pause(200).then(ring);
  const above = { x: branch.x, y: branch.y - 0.5 * HUNTER };
  await Promise.all([stage.glide(bird, above, 700), stage.glide(fish, above, 700)]);
  bird.destroy();
  const friend = new Friend(stage, 'kingfisher', branch, HUNTER);
  stage.box.bringToTop(fish);
  await friend.take(fish, 0.4 * HUNTER);
}
