// The waiting bar: for a moment the child sees nothing, then a bar that grows.
import type * as Phaser from 'phaser';
import { PALETTE } from '../../colours';

const MOMENT = 300;
const WIDTH = 380;

/** Shows the bar on the scene until the work is done. */
export async function withBar<T>(scene: Phaser.Scene, work: Promise<T>): Promise<T> {
  const plate = scene.add
    .rectangle(480, 270, WIDTH + 20, 28, PALETTE.barDark)
    .setRounded(14)
    .setVisible(false);
  const fill = scene.add
    .rectangle(480 - WIDTH / 2, 270, 0, 16, PALETTE.barText)
    .setOrigin(0, 0.5)
    .setVisible(false);
  const soon = scene.time.delayedCall(MOMENT, () => {
    plate.setVisible(true);
    fill.setVisible(true);
    scene.tweens.add({ targets: fill, width: WIDTH, duration: 4000, ease: 'Quad.easeOut' });
  });
  try {
    return await work;
  } finally {
    soon.remove();
    plate.destroy();
    fill.destroy();
  }
}
