// The second slice, which sways as far as the known measures let it: ants hold it by its corners.
import * as Phaser from 'phaser';
import { between, direction, ray } from '../../maths/plane';
import { enliven } from '../../widgets/stage/life';
import type { Stage } from '../../widgets/stage/stage';
import { type Corners, drawFood, enlarged, type Food, heart } from './food';
import { cornersOf, endsOf, isSide, laidOn, type Part, ruleOf, type Sides, swayed } from './triangle';

/** The number of shapes on the way from the middle to each side. */
const FRAMES = 12;
const ANT = 76;

export class Copy extends Phaser.GameObjects.Container {
  private readonly pen: Phaser.GameObjects.Graphics;
  private readonly ants: readonly Phaser.GameObjects.Image[];
  private shapes: Corners[] = [];
  private known: readonly Part[] = [];
  private at = 0;

  constructor(
    private readonly stage: Stage<'triangles'>,
    private readonly food: Food,
    private readonly sides: Sides,
    private readonly corners: Corners,
    private readonly unit: number,
  ) {
    super(stage.scene);
    this.pen = stage.scene.add.graphics();
    this.ants = corners.map(() => stage.picture('ant', 0, 0, ANT));
    this.add([this.pen, ...this.ants]);
    stage.add(this);
    this.know([]);
    void this.dance();
  }

  get isStill() {
    return ruleOf(this.sides, this.known) !== undefined;
  }

  know(known: readonly Part[]) {
    this.known = [...known];
    const fixed = known.find(isSide) ?? known[0] ?? 'c';
    this.shapes = Array.from({ length: 2 * FRAMES + 1 }, (_, i) => {
      const corners = cornersOf(swayed(this.sides, known, (i - FRAMES) / FRAMES));
      return laidOn(enlarged(corners, this.unit), this.corners, endsOf(fixed));
    });
    this.sway = this.at;
  }

  get sway() {
    return this.at;
  }
  set sway(sway: number) {
    this.at = sway;
    const place = (sway + 1) * FRAMES;
    const [one, other] = [this.shapes[Math.floor(place)], this.shapes[Math.ceil(place)]];
    const now = this.isStill ? this.corners : one.map((corner, i) => between(corner, other[i], place % 1));
    drawFood(this.pen, now, this.food, this.known, this.isStill);
    const middle = heart(now);
    for (const [i, corner] of now.entries()) {
      const out = direction(middle, corner);
      const { x, y } = ray(corner, out, 0.38 * ANT);
      this.ants[i].setPosition(x, y).setAngle(-90 - out);
    }
  }

  /** Lets the ants take the slice on their heads, side by side below it, and laugh. */
  carry() {
    const { ants, corners, stage } = this;
    stage.scene.tweens.killTweensOf(this);
    const floor = Math.max(...corners.map(({ y }) => y)) + 0.5 * ANT;
    const { x } = heart(corners);
    for (const [i, ant] of ants.entries()) {
      void stage
        .tween(ant, { x: x + 90 * (i - 1), y: floor, angle: 0 }, 500)
        .then(() => enliven(ant, 'rocks', 200 * i));
      stage.repaint(ant, 'ant-glad');
    }
  }

  private async dance() {
    for (let to = 1; !this.isStill; to = -to) await this.stage.tween(this, { sway: to }, 1100);
    this.sway = 0;
  }
}
