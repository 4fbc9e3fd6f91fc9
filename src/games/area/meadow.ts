// The joy on the meadow: lambs jump in when the fence has been walked round, and flowers grow when the squares have been counted.
import { Friend } from '../../widgets/friends/friend';
import { popUp } from '../../widgets/stage/joy';
import { enliven } from '../../widgets/stage/life';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';

const LAMBS = 3;
const FLOWERS = ['flower-0', 'flower-1', 'flower-2'] as const;

/** Draws a dog on the shore that guards the sheep from behind a bush. */
export function guard(stage: Stage<'area'>) {
  const dog = new Friend(stage, 'dog', { x: 782, y: 440 }, 160);
  dog.holdOn(stage.picture('bush', 782, 426));
}

/** Lets lambs come running and jump over the fence, one after another, to where there is room. */
export async function gather(stage: Stage, on: Surface<'area'>, free: readonly Spot[], unit: number) {
  const spots = free.filter((_, i) => i % 2 === 0).slice(0, LAMBS);
  // The farthest lamb comes first, so that none lands on another.
  for (const { x, y } of spots.reverse()) {
    const lamb = on.picture('sheep', -60, y, 0.8 * unit);
    void stage.tween(lamb, { x }, 420, 'Linear');
    void leap(stage, lamb);
    await stage.pause(420);
  }
}

/** Lets a lamb jump over the fence. */
async function leap(stage: Stage, lamb: Phaser.GameObjects.Image) {
  const { y, scale } = lamb;
  sound('pop');
  await stage.tween(lamb, { y: y - 56, scale: 1.3 * scale }, 210, 'Sine.easeOut');
  await stage.tween(lamb, { y, scale }, 210, 'Sine.easeIn');
}

/** Grows flowers on all squares but the last one, which keeps its number. Then bees come. */
export async function bloom(stage: Stage, on: Surface<'area'>, squares: readonly Spot[], unit: number) {
  await stage.pause(700);
  for (const [i, { x, y }] of squares.slice(0, -1).entries()) {
    const flower = on.picture(FLOWERS[i % FLOWERS.length], x, y, unit * 1.04);
    const { scale } = flower;
    void stage.tween(flower.setScale(0), { scale }, 260, 'Back.easeOut');
    await stage.pause(Math.min(60, 900 / squares.length));
  }
  for (const i of [0, 1, 2]) {
    const { x, y } = squares[Math.floor((i * squares.length) / 3)];
    const bee = on.picture('bee', x + 0.5 * unit, y + 0.3 * unit, 0.8 * unit);
    void popUp(stage, bee).then(() => enliven(bee, 'bobs', 300 * i));
  }
}
