// The face of the coin machine: it looks after each coin and laughs at the right answer.
import * as Phaser from 'phaser';
import { Eyes } from '../../widgets/friends/eyes';
import { rejoice } from '../../widgets/stage/joy';
import { spare } from '../../widgets/stage/pointing';
import type { PictureName, Spot, Stage } from '../../widgets/stage/stage';

const EYES = { y: -18, size: 2 };
/** The width of the drawing in pixels. */
const WIDTH = 240;

export class Face extends Phaser.GameObjects.Container {
  private readonly eyes: Eyes;
  private readonly head: Phaser.GameObjects.Image;

  constructor(
    private readonly stage: Stage<'coins'>,
    private readonly kind: PictureName<'coins'>,
    { x, y }: Spot,
    private size: number,
  ) {
    super(stage.scene, x, y);
    this.eyes = new Eyes(stage, EYES.y, EYES.size);
    this.head = spare(stage.picture(kind, 0, 0, WIDTH));
    stage.add(this.add([this.head, this.eyes]).setScale(size / WIDTH));
  }

  /** Shuts its eyes with joy. Some kinds also open their mouths. */
  private laugh() {
    this.eyes.cheer();
    this.stage.repaint(this.head, `${this.kind}-glad` as 'face-pig-glad');
  }

  /** Looks at a spot, and swallows. */
  look(at: Spot) {
    this.eyes.look(at);
    const { stage, size } = this;
    const scale = size / WIDTH;
    void stage.tween(this, { scaleY: scale * 0.94 }, 90).then(() => stage.tween(this, { scaleY: scale }, 160));
  }

  cheer() {
    this.laugh();
    rejoice(this.stage, [this]);
  }

  /** Comes to a spot, laughing. */
  come(to: Spot, size: number) {
    this.laugh();
    this.size = size;
    return this.stage.tween(this, { ...to, scale: size / WIDTH }, 380, 'Back.easeOut');
  }
}
