// A pair of eyes that look at what the child does, and blink.
import * as Phaser from 'phaser';
import { PALETTE } from './colours';
import { enliven } from './life';
import type { Spot, Stage } from './stage';

export class Eyes extends Phaser.GameObjects.Container {
  private readonly pupils: Phaser.GameObjects.Container;

  constructor(
    private readonly stage: Stage,
    y: number,
    size = 1,
  ) {
    super(stage.scene, 0, y);
    const { add } = stage.scene;
    const whites = [-16, 16].map(x => add.circle(x, 0, 12.5, PALETTE.paper));
    const pupils = [-16, 16].flatMap(x => [
      add.circle(x, 0, 7.5, PALETTE.black),
      add.circle(x + 2.5, -3, 2.4, PALETTE.paper),
    ]);
    this.pupils = add.container(0, 0, pupils);
    enliven(this.add([...whites, this.pupils]).setScale(size), 'blinks');
  }

  /** Turns to a spot of the world; tells on which side it lies. */
  look(at: Spot): number {
    const { x, y } = this.getWorldTransformMatrix().applyInverse(at.x, at.y);
    const way = new Phaser.Math.Vector2(x, y).limit(4.5);
    void this.stage.tween(this.pupils, { x: way.x, y: way.y }, 120);
    return x;
  }

  /** They are shut with joy. */
  laugh() {
    this.pupils.removeAll(true).setPosition(0, 0);
    for (const x of [-16, 16]) {
      const lid = this.scene.add.arc(x, 4, 7, 200, 340).setClosePath(false).setStrokeStyle(4.5, PALETTE.black);
      this.pupils.add(lid);
    }
  }
}
