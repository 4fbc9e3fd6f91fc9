// A column taller than the screen: dragged and flicked up and down, and told apart from a tap.
import type * as Phaser from 'phaser';
import { play } from '../widgets/sounds';
import type { Thing } from '../widgets/surface';

/** A press that has not moved the column after this time is a tap. */
const TAP = 300;
/** A finger is never quite still. */
const STILL = 6;
/** How far the column may be pulled below its top, and how fast a finger must be to flick it. */
const SLACK = 10;
const FLICK = 0.3;

export class Scroll {
  /** The finger that came down last leads. */
  private held?: { id: number; finger: number; column: number; since: number };
  /** Up while a press may still be a tap. */
  private tap = false;
  private tween?: Phaser.Tweens.Tween;
  private chosen = false;

  /** The smallest place of the column: there its end is in view. */
  lowest = 0;

  constructor(
    private readonly scene: Phaser.Scene,
    private readonly column: Phaser.GameObjects.Container,
    private readonly moved: (y: number) => void,
  ) {
    scene.input
      .on('pointerdown', (finger: Phaser.Input.Pointer) => this.press(finger))
      .on('pointermove', (finger: Phaser.Input.Pointer) => this.drag(finger))
      .on('pointerup', (finger: Phaser.Input.Pointer) => this.release(finger))
      .on('pointerupoutside', (finger: Phaser.Input.Pointer) => this.release(finger));
  }

  /** Calls back when a thing on the column is tapped; the first tap wins. */
  onTap(thing: Thing, tapped: () => void) {
    thing.setInteractive().on('pointerdown', () => {
      this.tap = true;
      this.scene.time.delayedCall(TAP, () => {
        if (!this.tap || this.chosen) return;
        this.chosen = true;
        play('click');
        tapped();
      });
    });
  }

  private press({ id, worldY }: Phaser.Input.Pointer) {
    this.tween?.stop();
    this.tween = undefined;
    this.held = { id, finger: worldY, column: this.column.y, since: this.scene.time.now };
  }

  private drag({ id, worldY, isDown }: Phaser.Input.Pointer) {
    if (this.held?.id !== id || !isDown) return;
    const way = worldY - this.held.finger;
    if (this.tap && Math.abs(way) < STILL) return;
    this.tap = false;
    const y = this.held.column + way;
    this.place(y >= SLACK ? 0 : Math.max(y, this.lowest));
  }

  private release({ id, worldY }: Phaser.Input.Pointer) {
    if (this.held?.id !== id) return;
    const way = worldY - this.held.finger;
    const speed = way / Math.max(this.scene.time.now - this.held.since, 1);
    this.held = undefined;
    const within = (y: number) => Math.min(0, Math.max(y, this.lowest));
    if (Math.abs(way) < STILL || Math.abs(speed) < FLICK) {
      this.place(within(this.column.y));
      return;
    }
    this.tap = false;
    const glide = { y: this.column.y };
    this.tween = this.scene.tweens.add({
      targets: glide,
      y: within(this.column.y + 2 * Math.abs(way) * speed),
      duration: 400,
      ease: 'Quad.easeOut',
      onUpdate: () => this.place(glide.y),
    });
  }

  private place(y: number) {
    this.column.y = y;
    this.moved(y);
  }
}
