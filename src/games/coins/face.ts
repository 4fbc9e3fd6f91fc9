// The face of the coin machine: it looks after each coin and laughs at the right answer.
import * as Phaser from 'phaser';
import { Eyes } from '../../widgets/friends/eyes';
import { rejoice } from '../../widgets/stage/joy';
import { spare } from '../../widgets/stage/pointing';
import type { PictureName, Spot, Stage } from '../../widgets/stage/stage';

const EYES = { y: -18, size: 2 };
/** Of the drawing's. */
const WIDTH = 240;

export class Face extends Phaser.GameObjects.Container {
  private readonly eyes: Eyes;

  constructor(
    private readonly stage: Stage<'coins'>,
    name: PictureName<'coins'>,
    { x, y }: Spot,
    private size: number,
  ) {
    super(stage.scene, x, y);
    this.eyes = new Eyes(stage, EYES.y, EYES.size);
    stage.add(this.add([spare(stage.picture(name, 0, 0, WIDTH)), this.eyes]).setScale(size / WIDTH));
  }

  /** It swallows, too. */
  look(at: Spot) {
    this.eyes.look(at);
    const { stage, size } = this;
    const scale = size / WIDTH;
    void stage.tween(this, { scaleY: scale * 0.94 }, 90).then(() => stage.tween(this, { scaleY: scale }, 160));
  }

  cheer() {
    this.eyes.cheer();
    rejoice(this.stage, [this]);
  }

  /** Laughing, and so large. */
  come(to: Spot, size: number) {
    this.eyes.cheer();
    this.size = size;
    return this.stage.tween(this, { ...to, scale: size / WIDTH }, 380, 'Back.easeOut');
  }
}
