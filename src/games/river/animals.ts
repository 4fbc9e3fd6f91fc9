// How the kingfisher and the fish move.
import { PALETTE } from '../../widgets/colours';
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
function ring(stage: Stage, x: number, y: number) {
  for (const i of [0, 1, 2]) {
    const wave = stage
      .add(stage.scene.add.ellipse(x, y, 120, 26))
      .setStrokeStyle(6, PALETTE.paper)
      .setScale(0.2);
    void stage.pause(160 * i).then(() => stage.tween(wave, { scale: 1.3 - 0.2 * i, alpha: 0 }, 900, 'Quad.easeOut'));
  }
}

/** So many times as large it is near by. */
const NEAR = 1.9;

/** The kingfisher catches the fish and carries it to its tree, nearer and nearer. */
export async function dive(stage: Stage<'river'>, fish: Thing, from: Spot, height: number, water: number) {
  stage.scene.tweens.killTweensOf(fish);
  const bird = flyer(stage, from);
  bird.angle = 40;
  void stage.pause(360).then(() => ring(stage, fish.x - 70, water));
  await stage.glide(bird, { x: fish.x - 56, y: fish.y - 20 }, 600);
  play('splash');
  bird.angle = -14;
  const [scaleX, scaleY] = [fish.scaleX * 1.2, fish.scaleY * 1.2];
  void stage.pause(200).then(() => ring(stage, (fish.x + 398) / 2, water));
  await Promise.all([
    stage.tween(bird, { x: 330, y: height, scale: NEAR }, 800),
    stage.tween(fish, { x: 330 + 68 * NEAR, y: height + 12 * NEAR, angle: 80, scaleX, scaleY }, 800),
  ]);
}
