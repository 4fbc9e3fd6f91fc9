// A digital clock with the hours of the whole day. Its digits stand on drums: the child rolls them up and down.
import * as Phaser from 'phaser';
import { PALETTE } from '../../colours';
import { letters } from '../../widgets/look/letters';
import { sound } from '../../widgets/stage/sounds';
import type { Answer, Move, Spot, Stage, Thing } from '../../widgets/stage/stage';
import type { Tick } from '../../widgets/stage/tick';
import { HOURS, MINUTES } from './colours';
import { Roll } from './roll';

const DRUM = { width: 82, height: 190 };
/** The middles of the drums, as multiples of their width. */
const PLACES = [-1.72, -0.66, 0.66, 1.72];
const PITCH = 58;
/** The pixels that the hand pulls for one digit, less than the way for two. */
const PULL = 26;

class Drum extends Phaser.GameObjects.Container {
  readonly roll = new Roll();
  private readonly digits: readonly Phaser.GameObjects.Text[];
  /** The finger's height when it moved last. */
  private finger: number;

  constructor(scene: Phaser.Scene, name: string, x: number, { ink, rim }: typeof HOURS) {
    super(scene, x, 0);
    const { width, height } = DRUM;
    const face = scene.add.rectangle(0, 0, width, height, PALETTE.paper).setRounded(18).setStrokeStyle(5, rim);
    this.digits = [-1, 0, 1].map(row =>
      letters(scene, 0, row * PITCH, '', { size: row ? 36 : 74, color: ink }).setAlpha(row ? 0.35 : 1),
    );
    this.add([face, ...this.digits])
      .setSize(width, height)
      .setName(name);
    this.finger = this.y;
    this.show();
  }

  /** Rolls with the finger. The drum itself stays in its place. */
  follow({ y }: Spot) {
    this.roll.pull(y - this.finger);
    this.finger = y;
    this.turn();
    if (y === this.y) this.roll.letGo();
  }

  letGo() {
    this.finger = this.y;
    this.roll.letGo();
  }

  turn() {
    if (!this.roll.turn(this.scene.time.now)) return;
    sound('snap');
    this.show();
  }

  set digit(digit: number) {
    this.roll.digit = digit;
    this.show();
  }

  private show() {
    for (const [i, digit] of this.digits.entries()) digit.setText(String((this.roll.digit + i + 9) % 10));
  }
}

export class Drums extends Phaser.GameObjects.Container {
  private readonly drums: readonly Drum[];
  private isTouched = false;

  constructor(
    private readonly stage: Stage,
    { x, y }: Spot,
  ) {
    super(stage.scene, x, y);
    const { scene } = stage;
    const { width, height } = DRUM;
    this.setSize(4.6 * width + 24, height + 34);
    this.drums = PLACES.map((place, i) => new Drum(scene, `drum ${i + 1}`, place * width, i < 2 ? HOURS : MINUTES));
    const body = scene.add
      .rectangle(0, 0, this.width, this.height, PALETTE.shelf)
      .setRounded(28)
      .setStrokeStyle(5, PALETTE.inkSoft);
    this.add([body, letters(scene, 0, -4, ':', { size: 66 }), ...this.drums]);
    stage.add(this);
    // After a long pull the drum rolls on even when the finger rests.
    const turn = () => {
      for (const drum of this.drums) drum.turn();
    };
    scene.events.on('update', turn);
    this.once('destroy', () => scene.events.off('update', turn));
  }

  /**
   * Lets the child set four digits until the tick. `isRight` decides whether they are right; by default they must be the wanted
   * ones.
   */
  async set(
    wanted: string,
    tick: Tick,
    isRight = (digits: string) => digits === wanted,
  ): Promise<Answer & { digits: string }> {
    const letGo = () => {
      for (const drum of this.drums) drum.letGo();
    };
    if (!this.isTouched) this.stage.point(this.drums[0] as Thing, 'drum');
    await this.stage.untilTick(tick, {
      choice: () => ({
        drag: this.drums,
        follow: (drum, finger) => drum.follow(finger),
        stays: true,
        isReady: this.isTouched,
      }),
      use: () => {
        letGo();
        this.isTouched = true;
      },
      next: () => this.nextPull(wanted),
    });
    letGo();
    const digits = this.drums.map(({ roll }) => roll.digit).join('');
    return { right: isRight(digits), digits, things: [this] };
  }

  /** Returns the pull that rolls a wrong drum one digit on, the shorter way round. */
  private nextPull(wanted: string): Move | undefined {
    const drum: Drum | undefined = this.drums.find(({ roll }, i) => roll.digit !== Number(wanted[i]));
    if (!drum) return undefined;
    const steps = (Number(wanted[this.drums.indexOf(drum)]) - drum.roll.digit + 10) % 10;
    return { thing: drum as Thing, to: { x: this.x + drum.x, y: this.y + (steps > 5 ? PULL : -PULL) } };
  }

  show(digits: string) {
    for (const [i, drum] of this.drums.entries()) drum.digit = Number(digits[i]);
  }
}
