// Bubbles with numbers. The child bursts the one with the right number.
import type * as Phaser from 'phaser';
import { numbered } from '../amounts/numbered';
import { rejoice } from '../stage/joy';
import { enliven } from '../stage/life';
import { sound } from '../stage/sounds';
import type { Spot, Stage } from '../stage/stage';
import { pick } from './choose';

type Bubble = Phaser.GameObjects.Container;

export const layBubbles = (stage: Stage, numbers: readonly number[], spots: readonly Spot[]): Bubble[] =>
  numbers.map((number, i) => enliven(numbered(stage, 'bubble', spots[i], number, 150), 'bobs', 400 * i));

/** Asks the child to burst a bubble, and returns whether it was the right one. The number stays on the screen. */
export async function burstOne(stage: Stage, bubbles: readonly Bubble[], right: Bubble): Promise<boolean> {
  const hear = async () => {
    const { picked, right: isRight } = await pick(stage, bubbles, right);
    // The right bubble has burst, so it can't grow for joy.
    return { right: isRight, things: isRight ? [] : [picked] };
  };
  const given = await stage.solve(hear, { act: given => (given.right ? burst(stage, right) : undefined) });
  return given.right;
}

/** Removes the skin of a bubble. Little bubbles rise from it. */
async function burst(stage: Stage, bubble: Bubble) {
  const [skin] = bubble.list as Phaser.GameObjects.Image[];
  sound('pop');
  for (const x of [-46, -18, 12, 44]) {
    const small = stage.picture('bubble', bubble.x + x, bubble.y + (x % 4) * 8, 26);
    void stage.tween(small, { y: small.y - 130, alpha: 0 }, 800 + 6 * Math.abs(x));
  }
  await stage.tween(skin, { scale: skin.scale * 1.4, alpha: 0 }, 180);
}

/** Bursts the other bubbles, and turns the right number into a dancing figure with eyes. */
export async function comeAlive(
  stage: Stage,
  bubbles: readonly Bubble[],
  right: Bubble,
  { x, y }: Spot,
  scale: number,
) {
  for (const other of bubbles) if (other !== right) void stage.tween(other, { scale: 1.4, alpha: 0 }, 220);
  const digits = right.list.at(-1) as Phaser.GameObjects.Text;
  // Keeps the digits sharp at their new size.
  digits.setResolution(scale * stage.scene.cameras.main.zoom);
  await stage.tween(right, { x, y, scale }, 450, 'Back.easeOut');
  right.add(stage.picture('eyes', 0, -0.15 * digits.height, 34));
  sound('snap');
  enliven(right, 'rocks');
  rejoice(stage, [right]);
}
