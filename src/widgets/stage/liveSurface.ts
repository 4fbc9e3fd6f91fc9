// A surface on which things move. Whatever has begun on it ends with it.
import type * as Phaser from 'phaser';
import type { FamilyName } from '../../app/pictures';
import type { Spot } from '../../maths/plane';
import { Surface } from './surface';
import { spotOf, type Thing } from './thing';

/** The name of a way to speed up and slow down, or a function from the share of the time to the share of the change. */
export type Ease = string | ((t: number) => number);

export class LiveSurface<in Family extends FamilyName = never> extends Surface<Family> {
  private isGone = false;
  /** The movements, pauses and other waits that have begun and not finished. */
  protected readonly going = new Set<Promise<unknown>>();

  constructor(scene: Phaser.Scene, family: Family) {
    super(scene, family);
    // The box is also destroyed when the screen closes before the question ends.
    this.box.once('destroy', () => {
      this.isGone = true;
    });
  }

  pause(ms: number) {
    return this.later<void>(done => this.scene.time.delayedCall(ms, done));
  }

  /** Moves a thing to a spot on its own surface, or onto another thing on any surface. */
  glide(thing: Thing, to: Spot | Thing, ms = 300) {
    const { x, y } = 'getBounds' in to ? spotOf(to, thing) : to;
    return this.tween(thing, { x, y }, ms);
  }

  /**
   * Changes a thing gradually: its place, size, angle or alpha. The last movement wins: it ends early as soon as another one changes
   * the same.
   */
  tween(thing: Thing, change: Record<string, number>, ms = 300, ease: Ease = 'Sine.easeInOut') {
    return this.later<void>(done => {
      const end = () => done();
      const { tweens } = this.scene;
      const before = tweens.getTweensOf(thing);
      const now = tweens.add({ targets: thing, ...change, duration: ms, ease, onComplete: end, onStop: end });
      for (const old of before) giveWay(old, now);
    });
  }

  /** Stops all movements of things where they are. */
  halt(...things: readonly Thing[]) {
    for (const tween of this.scene.tweens.getTweensOf([...things])) tween.stop();
  }

  end() {
    this.box.destroy();
  }

  /** Returns a promise that never resolves once the surface is gone, so that nothing after it runs. */
  protected later<T>(start: (done: (value: T) => void) => void): Promise<T> {
    if (this.isGone) return new Promise<T>(() => {});
    const going = new Promise<T>(start);
    this.going.add(going);
    return going.then(value => {
      this.going.delete(going);
      return this.isGone ? new Promise<T>(() => {}) : value;
    });
  }
}

/** Takes from a movement what another one changes now. */
function giveWay(old: Phaser.Tweens.Tween, now: Phaser.Tweens.Tween) {
  const parts = ({ data }: Phaser.Tweens.Tween) => data as Phaser.Tweens.TweenData[];
  const changed = new Set(parts(now).map(({ key }) => key));
  old.data = parts(old).filter(({ key }) => !changed.has(key));
  old.totalData = old.data.length;
  if (!old.totalData) old.stop();
}
