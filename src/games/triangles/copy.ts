// The second slice. Ants hold it by its corners and sway it as far as the known measures allow.
import * as Phaser from 'phaser';
import { between, direction, ray } from '../../maths/plane';
import { enliven } from '../../widgets/stage/life';
import type { Stage } from '../../widgets/stage/stage';
import { type Corners, centroid, drawFood, enlarged, type Food } from './food';
import { cornersOf, endsOf, isSide, laidOn, ruleOf, type Sides, swayed, type TrianglePart } from './triangle';

/** The number of shapes that are worked out between the middle and either end of the sway. */
const FRAMES = 12;
const ANT = 76;
/** The greatest x of an ant, so that all of it stays on the screen. */
const EDGE = 960 - ANT / 2;

export class Copy extends Phaser.GameObjects.Container {
  private readonly pen: Phaser.GameObjects.Graphics;
  private readonly ants: readonly Phaser.GameObjects.Image[];
  private shapes: Corners[] = [];
  private known: readonly TrianglePart[] = [];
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

  /** Fixes the known measures. The slice sways on with the rest. */
  know(known: readonly TrianglePart[]) {
    this.known = [...known];
    const fixed = known.find(isSide) ?? known[0] ?? 'c';
    this.shapes = Array.from({ length: 2 * FRAMES + 1 }, (_, i) => {
      const corners = cornersOf(swayed(this.sides, known, (i - FRAMES) / FRAMES));
      return laidOn(enlarged(corners, this.unit), this.corners, endsOf(fixed));
    });
    this.sway = this.at;
  }

  /** The place in the sway: -1 and 1 are its ends, 0 is the true shape. */
  get sway() {
    return this.at;
  }
  set sway(sway: number) {
    this.at = sway;
    const place = (sway + 1) * FRAMES;
    const [one, other] = [this.shapes[Math.floor(place)], this.shapes[Math.ceil(place)]];
    const now = this.isStill ? this.corners : one.map((corner, i) => between(corner, other[i], place % 1));
    drawFood(this.pen, now, this.food, this.known, this.isStill);
    const middle = centroid(now);
    for (const [i, corner] of now.entries()) {
      const out = direction(middle, corner);
      const { x, y } = ray(corner, out, 0.38 * ANT);
      this.ants[i].setPosition(Math.min(x, EDGE), y).setAngle(-90 - out);
    }
  }

  /** Lets the ants take the slice on their heads, side by side below it, and laugh. */
  carry() {
    const { ants, corners, stage } = this;
    stage.halt(this);
    const floor = Math.max(...corners.map(({ y }) => y)) + 0.5 * ANT;
    const { x } = centroid(corners);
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
