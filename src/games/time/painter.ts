// A fox that paints while time passes. The picture grows with the minutes, and gets a frame at the end.
import type * as Phaser from 'phaser';
import { PALETTE } from '../../colours';
import { Friend } from '../../widgets/friends/friend';
import { rejoice } from '../../widgets/stage/joy';
import type { Rect } from '../../widgets/stage/screen';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';

/** The brush beside the fox: its distance from the feet, and its size, in pixels. */
const BRUSH = { aside: 74, up: 66, size: 78 };
/** How long the fox paints, in milliseconds. */
const PAINTS = 1500;

export class Painter {
  readonly fox: Friend;
  private readonly brush: Thing;
  private readonly canvas: Phaser.GameObjects.Rectangle;
  private readonly art: Phaser.GameObjects.Image;
  private share = 0;

  constructor(
    private readonly stage: Stage<'time'>,
    { x, y, width, height }: Rect,
    feet: Spot,
  ) {
    this.canvas = stage.rect(x, y, width, height, PALETTE.paper).setStrokeStyle(8, PALETTE.wood);
    const [sketch, art] = [stage.picture('land-6', x, y), stage.picture('land-6', x, y)];
    for (const picture of [sketch, art]) picture.setScale(width / art.width);
    this.art = art;
    const high = height / art.scale;
    sketch.setCrop(0, (art.height - high) / 2, art.width, high).setAlpha(0.22);
    this.done = 0;
    this.fox = new Friend(stage, 'fox', feet);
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
    const { width, height, scale } = this.art;
    const high = this.canvas.height / scale;
    this.art.setCrop(0, (height - high) / 2, width * share, high);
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
