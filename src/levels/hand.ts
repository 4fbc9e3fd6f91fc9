// The pointing hand. It solves a question with the touches that a child who knows the answer would make.
import type * as Phaser from 'phaser';
import type { Move, Spot, Stage } from '../widgets/stage/stage';
import { Surface } from '../widgets/stage/surface';
import { middle } from '../widgets/stage/thing';
import { pathOf } from '../widgets/stage/waiting';

const GLIDE = 600;
const REST = 300;
/** The scale of the hand while it presses. */
const PRESSED = 0.88;
/** The y below which the hand points from above. From below, only its finger would be on the screen. */
const LOW = 470;
/** Where the hand comes from, below the screen. */
const START = { x: 480, y: 560 };
/** The number of slow touches. After that the child has seen how it goes, and the hand hurries. */
const SLOW_TOUCHES = 3;

export class Hand {
  private readonly picture: Phaser.GameObjects.Image;
  private touches = 0;

  constructor(
    private readonly scene: Phaser.Scene,
    private readonly stage: Stage,
  ) {
    // The hand is above the stage. Its position is the tip of the finger.
    this.picture = new Surface(scene).picture('hand', START.x, START.y).setOrigin(0.45, 0.08);
  }

  /** Plays until the question is over. The hand rests while `listens` returns true. */
  async solve(isOver: () => boolean, listens: () => boolean = () => false) {
    while (!isOver()) {
      const move = listens() ? undefined : this.stage.next();
      if (move) await this.touch(move);
      else await this.wait(50);
    }
    this.picture.destroy();
  }

  private async touch({ thing, to }: Move) {
    this.touches++;
    const from = middle(thing);
    await this.glide(from);
    const { scale } = this.picture;
    this.picture.setScale(scale * PRESSED);
    await this.wait(REST / this.haste);
    const { waiting } = this.stage;
    if (!waiting) return;
    if (to) {
      waiting.grab(thing, from);
      for (const spot of pathOf(to))
        await this.glide(spot, () => waiting.carry({ x: this.picture.x, y: this.picture.y }));
      waiting.drop(pathOf(to).at(-1)!);
    } else waiting.tap(thing);
    this.picture.setScale(scale);
    await this.wait(REST / this.haste);
  }

  private get haste() {
    return this.touches > SLOW_TOUCHES ? 2 : 1;
  }

  private glide({ x, y }: Spot, onUpdate?: () => void) {
    return new Promise<void>(done =>
      this.scene.tweens.add({
        targets: this.picture,
        x,
        y,
        angle: y < LOW ? 0 : x < 480 ? -150 : 150,
        duration: GLIDE / this.haste,
        ease: 'Sine.easeInOut',
        onUpdate,
        onComplete: () => done(),
      }),
    );
  }

  private wait(ms: number) {
    return new Promise<void>(done => this.scene.time.delayedCall(ms, () => done()));
  }
}
