// Scrolls a column that is taller than the screen. The child drags or flicks it; a short touch is a tap.
import type * as Phaser from 'phaser';
import { sound } from '../widgets/stage/sounds';
import type { Thing } from '../widgets/stage/thing';

/** A press that has not moved the column after so many milliseconds is a tap. */
const TAP = 300;
/** Pixels that a finger may move during a tap. */
const STILL = 6;
/** Pixels by which the column can be pulled below its top. */
const SLACK = 10;
/** The least speed of a flick, in pixels per millisecond. */
const FLICK = 0.3;
/** The height of the bar, which covers the top of the column. */
const BAR = 50;

/** A finger on the screen. `finger` and `column` are the y of both when the finger came down, `since` is the time. */
interface Press {
  finger: number;
  column: number;
  since: number;
  /** Only the finger's own movement ends this. Another finger may scroll meanwhile. */
  mayBeTap: boolean;
}

export class Scroll {
  private readonly taps = new Map<Thing, () => void>();
  /** The fingers on the screen, by their id. The one that came down last moves the column. */
  private readonly presses = new Map<number, Press>();
  private leader?: Press;
  private glide?: Phaser.Tweens.Tween;
  private chosen = false;

  /** The y of the column at which its end is in view. */
  lowest = 0;

  constructor(
    private readonly scene: Phaser.Scene,
    private readonly column: Phaser.GameObjects.Container,
    private readonly moved: (y: number) => void,
  ) {
    scene.input
      .on('pointerdown', (finger: Phaser.Input.Pointer, [thing]: Thing[]) => this.press(finger, thing))
      .on('pointermove', (finger: Phaser.Input.Pointer) => this.drag(finger))
      .on('pointerup', (finger: Phaser.Input.Pointer) => this.release(finger))
      .on('pointerupoutside', (finger: Phaser.Input.Pointer) => this.release(finger));
  }

  /** Calls back when a thing on the column is tapped. Only the first tap of all counts. */
  onTap(thing: Thing, tapped: () => void) {
    this.taps.set(thing.setInteractive(), tapped);
  }

  private press({ id, worldY }: Phaser.Input.Pointer, thing?: Thing) {
    // A press that stops the gliding column is no tap.
    const mayBeTap = !this.glide?.isPlaying();
    this.glide?.stop();
    const press = { finger: worldY, column: this.column.y, since: this.scene.time.now, mayBeTap };
    this.leader = press;
    this.presses.set(id, press);
    const tapped = thing && worldY > BAR && this.taps.get(thing);
    if (!tapped) return;
    this.scene.time.delayedCall(TAP, () => {
      if (!press.mayBeTap || this.chosen) return;
      this.chosen = true;
      sound('click');
      tapped();
    });
  }

  private drag({ id, worldY, isDown }: Phaser.Input.Pointer) {
    const press = this.presses.get(id);
    if (!press || !isDown) return;
    const way = worldY - press.finger;
    if (press.mayBeTap && Math.abs(way) < STILL) return;
    press.mayBeTap = false;
    if (press !== this.leader) return;
    const y = press.column + way;
    this.place(y >= SLACK ? 0 : Math.max(y, this.lowest));
  }

  private release(finger: Phaser.Input.Pointer) {
    const press = this.presses.get(finger.id);
    this.presses.delete(finger.id);
    if (!press || press !== this.leader) return;
    this.leader = undefined;
    const way = finger.worldY - press.finger;
    const speed = way / Math.max(this.scene.time.now - press.since, 1);
    const within = (y: number) => Math.min(0, Math.max(y, this.lowest));
    if (Math.abs(way) < STILL || Math.abs(speed) < FLICK) {
      this.place(within(this.column.y));
      return;
    }
    press.mayBeTap = false;
    this.glideTo(within(this.column.y + 2 * Math.abs(way) * speed));
  }

  private glideTo(y: number) {
    // A column at its end does not glide, so that the next press can be a tap.
    if (y === this.column.y) return;
    const glide = { y: this.column.y };
    this.glide = this.scene.tweens.add({
      targets: glide,
      y,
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
