// How the kingfisher and the fish move.
import type * as Phaser from 'phaser';
import { PALETTE } from '../../widgets/colours';
import { rejoice } from '../../widgets/joy';
import { play } from '../../widgets/sounds';
import type { Spot, Stage, Thing } from '../../widgets/stage';

/** A kingfisher that beats its wings. */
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

/** To and fro, for ever. */
export async function roam(stage: Stage, animal: Thing, speed: number, [left, right]: readonly [number, number]) {
  const { scaleX } = animal;
  for (;;) {
    for (const x of [right, left]) {
      animal.scaleX = x === right ? scaleX : -scaleX;
      await stage.tween(animal, { x }, (Math.abs(x - animal.x) / speed) * 1000, 'Linear');
    }
  }
}

/** The bird turns over in the air. */
export async function loop(stage: Stage, bird: Thing) {
  const { y } = bird;
  play('spin');
  void stage.tween(bird, { angle: bird.scaleX < 0 ? 360 : -360 }, 800);
  await stage.tween(bird, { y: Math.max(y - 40, 90) }, 400, 'Quad.easeOut');
  await stage.tween(bird, { y }, 400, 'Quad.easeIn');
}

/** Where something breaks through the water there are rings on it. */
function ripple(stage: Stage, x: number, y: number) {
  for (const i of [0, 1, 2]) {
    const wave = stage
      .add(stage.scene.add.ellipse(x, y, 120, 26))
      .setStrokeStyle(6, PALETTE.paper)
      .setScale(0.2);
    void stage.pause(160 * i).then(() => stage.tween(wave, { scale: 1.3 - 0.2 * i, alpha: 0 }, 900, 'Quad.easeOut'));
  }
}

/** So large the kingfisher sits there then, and where the fish is in its beak, in parts of its size. */
export const PROUD = 90;
const BEAK = { x: -0.56, y: -0.16, fish: 0.66 };

/** The kingfisher leaves its branch, catches the fish and comes back with it. */
export async function dive(stage: Stage<'river'>, fish: Thing, hunter: Phaser.GameObjects.Image, water: number) {
  stage.scene.tweens.killTweensOf([fish, hunter]);
  const { x, y, displayHeight } = hunter.setVisible(false);
  const bird = flyer(stage, { x, y });
  bird.angle = 40;
  const ring = () => ripple(stage, fish.x - 70, water);
  void stage.pause(360).then(ring);
  await stage.glide(bird, { x: fish.x - 56, y: fish.y - 20 }, 600);
  play('splash');
  bird
    .setAngle(14)
    .setScale(-1, 1)
    .setX(fish.x + 56);
  void stage.pause(200).then(ring);
  // Its feet stay on the branch.
  const up = y - (PROUD - displayHeight) / 2;
  const scale = (BEAK.fish * PROUD) / fish.height;
  await Promise.all([
    stage.tween(bird, { x: x + 30, y: up }, 700),
    stage.tween(fish, { x: x + BEAK.x * PROUD, y: up + BEAK.y * PROUD, scale }, 700),
  ]);
  bird.destroy();
  stage.box.bringToTop(hunter.setVisible(true).setFlipX(true).setDisplaySize(PROUD, PROUD).setY(up));
  stage.box.bringToTop(fish);
  rejoice(stage, [hunter, fish]);
}
