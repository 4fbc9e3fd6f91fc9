// A pop-up in which the hand solves examples, while the open question waits below.
import { State } from '../app/state';
import type { AnyActivity } from '../games/activity';
import { sound } from '../widgets/stage/sounds';
import type { Thing } from '../widgets/stage/thing';
import { type Helper, openPopup } from './popup';
import { Rehearsal } from './rehearsal';
import { Voice } from './voice';

export const EXAMPLE = 'example';

export interface Shown {
  activity: AnyActivity;
  questions: readonly unknown[];
  helper: Helper;
  done(): void;
}

export class Example extends State<Shown> {
  private rehearsal!: Rehearsal;

  constructor() {
    super(EXAMPLE);
  }

  protected async open({ activity, questions, helper, done }: Shown) {
    const voice = new Voice(this);
    const { floor, cross } = openPopup(this, helper, done);
    this.rehearsal = new Rehearsal(this, (prompt, values) => voice.getVoice(prompt, values), floor);
    for (;;) {
      for (const question of questions) await this.rehearsal.solve(activity, question, () => sound('right'));
      this.beckon(cross);
    }
  }

  /** Lets the close button pulse once all examples have been shown. */
  private beckon(cross: Thing) {
    this.tweens.add({ targets: cross, scale: cross.scale * 1.2, duration: 300, yoyo: true, repeat: 2 });
  }
}
