// A paper shape that can be folded along any line.
import type * as Phaser from 'phaser';
import { PALETTE } from '../../colours';
import { between, direction, turned } from '../../maths/plane';
import { centroidOf, type Outline } from '../../maths/polygons';
import { drawPath, fillPath } from '../../widgets/look/paper';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';
import { half, type Line } from './fold';

const FRONT = PALETTE.sun;
const BACK = 0xfff0c2;
const RIM = PALETTE.sunDark;
const LINES = [PALETTE.plus, PALETTE.bar, PALETTE.minus, 0x7b4fc9];

const HEM = 0xfff0c2;

function fill(pen: Phaser.GameObjects.Graphics, outline: Outline, color: number) {
  fillPath(pen.clear(), outline, color);
  const centre = centroidOf(outline);
  const hem = outline.map(corner => between(centre, corner, 0.86));
  drawPath(pen, [...hem, hem[0]], HEM, 5);
  drawPath(pen, [...outline, outline[0]], RIM, 6);
}

export class Cutout {
  private readonly pen: Phaser.GameObjects.Graphics;
  private readonly lines: Phaser.GameObjects.Graphics;

  constructor(
    private readonly stage: Stage,
    private readonly on: Surface,
    private readonly outline: Outline,
  ) {
    this.pen = on.add(stage.scene.add.graphics());
    this.lines = on.add(stage.scene.add.graphics());
    fill(this.pen, outline, FRONT);
  }

  draw(lines: readonly Line[]) {
    this.lines.clear();
    for (const [i, line] of lines.entries()) drawPath(this.lines, line, LINES[i % LINES.length], 7);
  }

  /** Folds one half over the line onto the other half, and back. */
  async fold(line: Line) {
    const { stage, on, outline, pen } = this;
    const [from, to] = line;
    const angle = -direction(from, to);
    const flap = on.part(from.x, from.y);
    flap.box.setAngle(angle);
    const along = ({ x, y }: Spot) => turned({ x: x - from.x, y: y - from.y }, -angle);
    const front = flap.add(stage.scene.add.graphics());
    const moving = half(outline, line, 1).map(along);
    fill(front, moving, FRONT);
    fill(pen, half(outline, line, -1), FRONT);
    sound('spin');
    await stage.tween(flap.box, { scaleY: 0 }, 350, 'Sine.easeIn');
    fill(front, moving, BACK);
    await stage.tween(flap.box, { scaleY: -1 }, 350, 'Sine.easeOut');
    await stage.pause(700);
    await stage.tween(flap.box, { scaleY: 0 }, 200, 'Sine.easeIn');
    fill(front, moving, FRONT);
    await stage.tween(flap.box, { scaleY: 1 }, 200, 'Sine.easeOut');
    flap.box.destroy();
    fill(pen, outline, FRONT);
  }
}
