// A pop-up in which the hand solves examples of the game, while the open question waits below. It stays until the child closes it.
import { State } from '../app/state';
import { device } from '../device';
import type { AnyActivity } from '../games/activity';
import { play } from '../widgets/sounds';
import { Surface, type Thing } from '../widgets/surface';
import { pressable } from '../widgets/touch';
import { Rehearsal } from './rehearsal';
import { Voice } from './voice';

export const EXAMPLE = 'example';
const SCALE = 0.84;

export interface Shown {
  activity: AnyActivity;
  questions: readonly unknown[];
  /** The picture in the corner: what the child asked for help. */
  helper: 'wand' | 'bulb';
  done(): void;
}

export class Example extends State<Shown> {
  private rehearsal!: Rehearsal;

  constructor() {
    super(EXAMPLE);
  }

  protected async open({ activity, questions, helper, done }: Shown) {
    const voice = new Voice(this);
    const close = () => void this.scene.stop();
    const leave = device.onBack(close);
    this.events.once('shutdown', () => {
      leave();
      done();
    });
    this.add.rectangle(480, 270, 960, 540, 0x1f3f66, 0.7);
    this.add.rectangle(480, 286, 960 * SCALE + 12, 540 * SCALE + 12, 0xffffff).setRounded(10);
    const floor = this.add.container(480 - 480 * SCALE, 286 - 270 * SCALE).setScale(SCALE);
    this.rehearsal = new Rehearsal(this, (prompt, values) => voice.getVoice(prompt, values), floor);
    const frame = new Surface(this);
    // The child watches: touches on the example end here.
    frame.zone(480, 270, 960, 540).setInteractive();
    frame.picture(helper, 44, 40);
    const cross = pressable(frame.picture('close', 918, 40), close);
    for (;;) {
      for (const question of questions) await this.rehearsal.solve(activity, question, () => play('right'));
      this.beckon(cross);
    }
  }

  /** All was shown once: the way back to the question makes itself known. */
  private beckon(cross: Thing) {
    this.tweens.add({ targets: cross, scale: cross.scale * 1.2, duration: 300, yoyo: true, repeat: 2 });
  }
}
