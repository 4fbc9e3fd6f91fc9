// Shows a measuring tool for a moment: the ruler along a side, or the protractor on an angle.
import type * as Phaser from 'phaser';
import { direction } from '../../maths/plane';
import { PROTRACTORS, RULER } from '../../widgets/angles/tools';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage } from '../../widgets/stage/stage';

async function showTool(stage: Stage, tool: Phaser.GameObjects.Image) {
  sound('snap');
  await stage.tween(tool.setAlpha(0), { alpha: 1 }, 200);
  await stage.pause(700);
  await stage.tween(tool, { alpha: 0 }, 150);
  tool.destroy();
}

/** Lays the ruler between two spots. `unit` is a centimetre in pixels. */
export function layRuler(stage: Stage<'triangles'>, one: Spot, other: Spot, unit: number) {
  const [left, right] = one.x < other.x ? [one, other] : [other, one];
  const ruler = stage.picture('ruler', left.x, left.y, (RULER.width * unit) / RULER.centimetre);
  return showTool(stage, ruler.setOrigin(RULER.zero / RULER.width, 0).setAngle(-direction(left, right)));
}

/** Lays the protractor on a corner, with its zero on the first arm of the angle. */
export function layProtractor(stage: Stage<'triangles'>, corner: Spot, first: number) {
  return showTool(
    stage,
    stage.picture('protractor', corner.x, corner.y, 250).setOrigin(0.5, PROTRACTORS.protractor.pin).setAngle(-first),
  );
}
