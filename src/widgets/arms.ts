// The arms of who holds something: they reach round it, as far as they can.
import * as Phaser from 'phaser';
import { FUR } from './fur';

/** In parts of the height of who holds it. */
const ARM = { width: 0.1, length: 0.25, high: 0.13, least: 0.13, most: 0.18, turn: 42 };

export class Arms {
  private readonly both: readonly Phaser.GameObjects.Ellipse[];

  /** They belong to somebody with its feet so far below its middle. */
  constructor(
    private readonly body: Phaser.GameObjects.Container,
    name: keyof typeof FUR,
    private readonly size: number,
    feet: number,
  ) {
    const { width, length, high, turn } = ARM;
    this.both = [-1, 1].map(side =>
      body.scene.add
        .ellipse(0, feet - high * size, width * size, length * size, FUR[name])
        .setAngle(side * turn)
        .setVisible(false),
    );
    body.add([...this.both]);
  }

  get areFull() {
    return this.both[0].visible;
  }

  /** What is so wide lies behind them, or several things on them, so that all can be counted. */
  clasp(width: number, isOne = true) {
    const { least, most } = ARM;
    for (const [i, arm] of this.both.entries()) {
      if (isOne) this.body.bringToTop(arm);
      arm.setX((i ? 1 : -1) * Phaser.Math.Clamp(width / 2, least * this.size, most * this.size)).setVisible(true);
    }
  }
}
