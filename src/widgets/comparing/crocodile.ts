// A crocodile whose jaws are the sign <, = or >. Its mouth opens to the larger side and can snap.
import * as Phaser from 'phaser';
import { sound } from '../stage/sounds';
import type { Stage } from '../stage/stage';
import type { Sign } from './sign';

const HINGE = -88;
/** The angle of each jaw when the mouth is wide open, and its distance from the middle when the mouth is closed. */
const WIDE = 25;
const APART = 24;
/** The feet of a standing crocodile that looks to the right, from the middle of its head. In pixels at full size. */
export const FEET = { x: -83, y: 184 };

export class Crocodile extends Phaser.GameObjects.Container {
  private readonly jaws: readonly { side: 1 | -1; parts: Phaser.GameObjects.Components.Transform[] }[];
  private readonly mouth: Phaser.GameObjects.Rectangle;
  private now: Sign = '=';
  private gape = 0;
  private torso?: Phaser.GameObjects.Image;

  constructor(
    private readonly stage: Stage,
    x: number,
    y: number,
    sign: Sign = '=',
    size = 232,
  ) {
    super(stage.scene, x, y);
    const jaw = (picture: 'crocodile-upper' | 'crocodile-lower') =>
      stage.picture(picture, HINGE, 0).setOrigin(30 / 234, 0.5);
    // The pale lines along the jaws make the sign.
    const line = () => stage.rect(HINGE, 0, 186, 13, 0xf1ffdc, 6).setOrigin(7 / 186, 0.5);
    // The teeth stand out from the dark mouth. An open mouth is only its jaws, which make the sign.
    this.mouth = stage.rect(HINGE, 0, 186, 2 * APART, 0x8c2340, 8).setOrigin(0, 0.5);
    const [lower, upper, ...lines] = [jaw('crocodile-lower'), jaw('crocodile-upper'), line(), line()];
    this.jaws = [
      { side: 1, parts: [lower, lines[0]] },
      { side: -1, parts: [upper, lines[1]] },
    ];
    this.add([this.mouth, stage.disc(HINGE, 0, 32, 0x27994f), lower, upper, ...lines])
      .setSize(232, 216)
      .setScale(size / 232);
    stage.add(this);
    this.sign = sign;
  }

  /** Adds the body and the feet. By default there is only the head. */
  stand() {
    return this.below('crocodile-body', -82, 88);
  }

  /** Adds the back and the tail, as far as they are above the water. */
  swim() {
    // Between two others there is less room.
    return this.sign === '=' ? this.below('crocodile-back', -139, 0, 166) : this.below('crocodile-back', -152, 0, 248);
  }

  private below(picture: 'crocodile-body' | 'crocodile-back', x: number, y: number, size?: number) {
    this.torso?.destroy();
    this.torso = this.stage.picture(picture, x, y, size);
    return this.addAt(this.torso, 0);
  }

  get sign() {
    return this.now;
  }
  set sign(sign: Sign) {
    this.now = sign;
    this.setName(`crocodile ${sign}`);
    this.scaleX = this.scaleY * (sign === '>' ? -1 : 1);
    this.open = sign === '=' ? 0 : 1;
  }

  /** How far the mouth is open, from 0 to 1. */
  get open() {
    return this.gape;
  }
  set open(share: number) {
    this.gape = share;
    this.mouth.setVisible(!share);
    for (const { side, parts } of this.jaws) {
      for (const part of parts) part.setAngle(side * WIDE * share).setY(side * APART * (1 - share));
    }
  }

  /** Opens its mouth to the larger side, or closes it. */
  async show(sign: Sign) {
    if (this.open) await this.stage.tween(this, { open: 0 }, 120);
    this.sign = sign;
    if (sign === '=') return;
    this.open = 0;
    await this.stage.tween(this, { open: 1 }, 300, 'Back.easeOut');
  }

  /** Snaps at the larger side. It doesn't snap between equal numbers, since an open mouth would be another sign. */
  async snap(bites = 3) {
    if (this.now === '=') return;
    const { open } = this;
    for (let i = 0; i < bites; i++) {
      await this.stage.tween(this, { open: 1 - open }, 130);
      sound('pop');
      await this.stage.tween(this, { open }, 320, 'Back.easeOut');
    }
  }
}
