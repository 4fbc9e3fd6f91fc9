// Draws the lines of a cutting mat from its middle outwards, so that a figure in the middle fits them.
import type * as Phaser from 'phaser';
import type { Rect } from '../stage/screen';

const STEP = 24.6;
const EDGE = 10;

export function drawGrid(scene: Phaser.Scene, { x, y, width, height }: Rect, color: number) {
  const pen = scene.add.graphics({ x, y });
  const [wide, high] = [width / 2 - EDGE, height / 2 - EDGE];
  for (const [thick, step] of [
    [1, STEP],
    [2.5, 5 * STEP],
  ]) {
    pen.lineStyle(thick, color).beginPath();
    for (const side of [-1, 1]) {
      for (let far = side > 0 ? 0 : step; far < wide; far += step)
        pen.moveTo(side * far, -high).lineTo(side * far, high);
      for (let far = side > 0 ? 0 : step; far < high; far += step)
        pen.moveTo(-wide, side * far).lineTo(wide, side * far);
    }
    pen.strokePath();
  }
  pen.lineStyle(2, color).strokeRoundedRect(-wide, -high, 2 * wide, 2 * high, 12);
  return pen;
}
