// A fox that paints while time passes. The picture grows with the minutes, and gets a frame at the end.
import type * as Phaser from 'phaser';
import { PALETTE } from '../../colours';
import { Friend } from '../../widgets/friends/friend';
import { cropTo } from '../../widgets/look/crop';
import { rejoice } from '../../widgets/stage/joy';
import { type Rect, SCREEN } from '../../widgets/stage/screen';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';

/** The brush beside the fox: its distance from the feet, and its size, in pixels. */
const BRUSH = { aside: 74, up: 66, size: 78 };
/** How long the fox paints, in milliseconds. */
const PAINTS = 1500;

export class Painter {
  private readonly fox: Friend;
  private readonly brush: Thing;
  private readonly canvas: Phaser.GameObjects.Rectangle;
  private readonly art: Phaser.GameObjects.Image;
  private share = 0;

  constructor(
    private readonly stage: Stage<'time'>,
    { x, y, width, height }: Rect,
    feet: Spot,
  ) {
    // The legs of an easel.
    for (const side of [-1, 0, 1])
      stage.line(
        { x: x + side * 0.2 * width, y },
        { x: x + side * 0.42 * width, y: SCREEN.table },
        PALETTE.woodDark,
        10,
      );
    this.canvas = stage.rect(x, y, width, height, PALETTE.paper).setStrokeStyle(8, PALETTE.wood);
    // A pale sketch shows what the fox is going to paint.
    cropTo(stage.picture('land-2', x, y, width), height).setAlpha(0.4);
    this.art = stage.picture('land-2', x, y, width);
    this.done = 0;
    this.fox = new Friend(stage, 'fox', feet);
    // Above the grass it stands on the digits.
    if (feet.y < SCREEN.table) this.fox.lifted();
    const hand = { x: feet.x + BRUSH.aside, y: feet.y - BRUSH.up };
    this.brush = stage.picture('brush', hand.x, hand.y, BRUSH.size).setAngle(90);
    this.fox.holdOn([{ x: feet.x - BRUSH.aside, y: feet.y - 50 }, hand]);
  }

  /** How much of the picture is painted, from its left edge on: 0 to 1. */
  get done() {
    return this.share;
  }
  set done(share: number) {
    this.share = share;
    cropTo(this.art, this.canvas.height, share);
  }

  /** Lets the fox paint the whole picture. */
  async paint() {
    const { stage, fox, canvas } = this;
    await fox.wave(this.brush, BRUSH.size);
    await stage.tween(this as never, { done: 1 }, PAINTS, 'Linear');
    canvas.setStrokeStyle(12, PALETTE.sunDark);
    rejoice(stage, [canvas, this.art], 12);
  }
}
