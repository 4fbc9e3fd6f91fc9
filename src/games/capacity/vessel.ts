// A vessel, drawn true to what it holds. Water rises and falls in it, and lines can show where it was.
import * as Phaser from 'phaser';
import { css, mix, PALETTE } from '../../colours';
import { letters } from '../../widgets/look/letters';
import { footing, showGround } from '../../widgets/stage/footing';
import type { Spot, Stage } from '../../widgets/stage/stage';
import { COLOURS, FORMS, type Form } from './forms';
import type { Kind } from './pours';
import { area, heightOf, leaning, level, type Shape, widthAt, widthOf } from './water';

const GLASS = 0xf4fbff;
const WATER = PALETTE.water;
const LINE = 0x1f6fa3;

/** Returns the height of a round surface of this width, which is seen slightly from above. */
const surfaceOf = (width: number) => Math.min(18, 0.1 * width);

interface Line {
  share: number;
  half: 'all' | 'left' | 'right';
}

export class Vessel extends Phaser.GameObjects.Container {
  private readonly pen: Phaser.GameObjects.Graphics;
  private readonly thick: number;
  private share = 0;
  private readonly lines: Line[] = [];
  private liquid = WATER;
  private surface = PALETTE.waterLight;
  /** The place of the vessel while nobody moves it. */
  readonly home: Spot;

  /** (x, y) is the middle of its floor. */
  constructor(
    scene: Phaser.Scene,
    { x, y }: Spot,
    private readonly kind: Kind,
    readonly shape: Shape,
  ) {
    super(scene, x, y - heightOf(shape) / 2);
    this.home = { x: this.x, y: this.y };
    this.thick = Phaser.Math.Clamp(Math.sqrt(area(shape)) * 0.042, 4, 9);
    this.pen = scene.add.graphics();
    const width = widthOf(shape) + this.thick;
    // The clear rectangle gives the vessel bounds for fingers and for the pointing hand, since a pen has none.
    this.add([scene.add.rectangle(0, 0, width, heightOf(shape)), this.pen]).setSize(width, heightOf(shape));
    this.setName(kind.join(' ')).draw();
  }

  /** The thickness of the wall. It stays the same when the vessel is drawn smaller. */
  private get wall() {
    return this.thick / Phaser.Math.Clamp(this.scaleX, 0.5, 1);
  }

  /** How much of the vessel is full, from 0 to 1. */
  get water() {
    return this.share;
  }
  set water(share: number) {
    this.share = share;
    this.draw();
  }

  /** Fills it with juice in the colour of the vessel, instead of water. */
  holdJuice() {
    const color = COLOURS[this.kind[0]];
    this.liquid = mix(color, PALETTE.paper, 0.3);
    this.surface = mix(color, PALETTE.paper, 0.65);
    this.draw();
  }

  /** The angle at which the vessel leans, in degrees clockwise. */
  get lean() {
    return this.angle;
  }
  set lean(degrees: number) {
    this.angle = degrees;
    showGround(this, !degrees);
    this.draw();
  }

  /** Gives the vessel its spot of ground, which is there as long as it stands upright. */
  stand(stage: Stage) {
    const [[, floor]] = this.shape;
    footing(stage, { x: 0, y: heightOf(this.shape) / 2 }, 1.2 * floor + 26, this);
    return this;
  }

  /** The words on its front. */
  set label(words: string) {
    const height = heightOf(this.shape);
    const size = Phaser.Math.Clamp(height * 0.3, 24, 34);
    // The unit is below its number. On one line both would be wider than the glass.
    // The white outline is a text of its own below the letters. Otherwise that of the unit would cut off the digits.
    for (const outline of [8, 0]) {
      const label = letters(this.scene, 0, height * 0.08, words.replace(' ', '\n'), { size });
      this.add(label.setLineSpacing(8 - outline - 0.52 * size).setStroke(css(PALETTE.paper), outline));
    }
  }

  /** Draws a line across the vessel or on one half of it, by default where the water is. */
  mark(half: Line['half'] = 'all', share = this.share) {
    this.lines.push({ share, half });
    this.draw();
  }

  /** Removes all lines, the mark and the label. */
  wipe() {
    this.lines.length = 0;
    this.removeBetween(this.getIndex(this.pen) + 1, undefined, true);
    this.draw();
  }

  /** Returns the spot in the middle of the vessel at the water level for this share. */
  at(share: number): Spot {
    return { x: this.x, y: this.y + heightOf(this.shape) / 2 - level(this.shape, share) };
  }

  private draw() {
    const { pen, shape, share } = this;
    const top = heightOf(shape);
    const floor = top / 2;
    pen.clear();
    this.drawHandles();
    /** Returns the corners of the part below a height, up one side and down the other. */
    const below = (height: number) => {
      const sides = [...shape.filter(([at]) => at < height), [height, widthAt(shape, height)] as const];
      const corner = (side: 1 | -1) => (at: readonly [number, number]) =>
        new Phaser.Math.Vector2((side * at[1]) / 2, floor - at[0]);
      return [...sides.map(corner(-1)), ...sides.reverse().map(corner(1))];
    };
    pen.fillStyle(GLASS, 0.7).fillPoints(below(top), true);
    if (this.angle && share > 0) {
      const water = leaning(below(top), this.angle, share).map(({ x, y }) => new Phaser.Math.Vector2(x, y));
      pen.fillStyle(this.liquid).fillPoints(water, true);
    } else if (share > 0) {
      const surface = level(shape, share);
      pen.fillStyle(this.liquid).fillPoints(below(surface), true);
      const width = widthAt(shape, surface);
      pen.fillStyle(this.surface).fillEllipse(0, floor - surface, width, surfaceOf(width));
    }
    this.shine();
    this.drawLines();
    this.drawGlass(below(top));
    const { handle }: Form = FORMS[this.kind[1]];
    if (handle === 'bail') this.drawBail();
  }

  /** Draws the lines that earlier pours have left. */
  private drawLines() {
    const { pen, shape } = this;
    pen.lineStyle(3, LINE, 0.7);
    for (const { share, half } of this.lines) {
      const height = level(shape, share);
      const y = heightOf(shape) / 2 - height;
      const side = widthAt(shape, height) / 2;
      pen.lineBetween(half === 'right' ? 0 : -side, y, half === 'left' ? 0 : side, y);
    }
  }

  /** Draws the sides, the floor and the rim. */
  private drawGlass(outline: readonly Spot[]) {
    const { pen, shape, wall } = this;
    const color = COLOURS[this.kind[0]];
    pen.lineStyle(wall, color).fillStyle(color);
    // The joints are round, which the pen does not draw by itself.
    for (const [i, { x, y }] of outline.entries()) {
      pen.fillCircle(x, y, wall / 2);
      const isRim = i === outline.length / 2;
      if (i && !isRim) pen.lineBetween(outline[i - 1].x, outline[i - 1].y, x, y);
    }
    const [left, right] = [outline[0], outline[outline.length - 1]];
    pen.lineBetween(left.x, left.y, right.x, right.y);
    // The rim is seen slightly from above, like the surface.
    const top = heightOf(shape);
    const rim = widthAt(shape, top);
    pen.lineStyle(0.6 * wall, color).strokeEllipse(0, -top / 2, rim, surfaceOf(rim));
  }

  /** Draws the light on the glass, from the left. */
  private shine() {
    const { pen, shape, wall } = this;
    const high = heightOf(shape);
    const [from, to] = [0.2, 0.62].map(share => share * high);
    const x = -Math.min(widthAt(shape, from), widthAt(shape, to)) / 2 + 3 * wall;
    pen.lineStyle(1.4 * wall, PALETTE.paper, 0.6).lineBetween(x, high / 2 - from, x, high / 2 - to);
  }

  /** Draws the handle of a bucket, which hangs in front of it. */
  private drawBail() {
    const { pen, shape, wall } = this;
    const [height, width] = shape[shape.length - 1];
    const steps = Array.from({ length: 17 }, (_, i) => (Math.PI * i) / 16);
    const line = steps.map(
      angle => new Phaser.Math.Vector2((-width / 2) * Math.cos(angle), -height / 2 + width * 0.3 * Math.sin(angle)),
    );
    pen.lineStyle(wall * 0.8, COLOURS[this.kind[0]], 0.55).strokePoints(line);
  }

  private drawHandles() {
    const { pen, shape, wall, kind } = this;
    const [colour, form] = kind;
    const { handle }: Form = FORMS[form];
    if (!handle || handle === 'bail') return;
    const high = heightOf(shape);
    pen.lineStyle(wall * 1.4, COLOURS[colour]);
    const ear = (side: 1 | -1) => {
      const [top, low] = [0.79, 0.37].map(share => widthAt(shape, high * share) / 2);
      // Only the outer half of the handle is drawn, because the glass is transparent.
      const half = Array.from({ length: 13 }, (_, i) => (Math.PI * i) / 12);
      const points = half.map(turn => {
        const x = Phaser.Math.Linear(top, low, (1 - Math.cos(turn)) / 2) + high * 0.15 * Math.sin(turn);
        return new Phaser.Math.Vector2(side * x, -high * (0.08 + 0.21 * Math.cos(turn)));
      });
      pen.strokePoints(points);
    };
    // The handle is on the outer side, so that the vessel is poured towards the middle of the screen.
    const outer = this.home.x < 480 ? -1 : 1;
    ear(outer);
    if (handle === 'sides') ear(-outer as 1 | -1);
  }
}
