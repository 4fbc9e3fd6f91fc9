// A pop-up in which the hand solves examples of the game, while the open question waits below.
import type * as Phaser from 'phaser';
import type { FamilyName } from '../app/pictures';
import { State } from '../app/state';
import type { Values } from '../app/voicePath';
import { device } from '../device';
import type { AnyActivity } from '../games/activity';
import { play } from '../widgets/sounds';
import { type Judge, Stage } from '../widgets/stage';
import { Surface } from '../widgets/surface';
import { pressable } from '../widgets/touch';
import { Hand } from './hand';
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
  private voice!: Voice;
  private stage?: Stage<FamilyName>;

  constructor() {
    super(EXAMPLE);
  }

  protected async open({ activity, questions, helper, done }: Shown) {
    this.voice = new Voice(this);
    const close = () => void this.scene.stop();
    const leave = device.onBack(close);
    this.events.once('shutdown', () => {
      leave();
      this.stage?.end();
      done();
    });
    this.add.rectangle(480, 270, 960, 540, 0x1f3f66, 0.7);
    this.add.rectangle(480, 286, 960 * SCALE + 12, 540 * SCALE + 12, 0xffffff).setRounded(10);
    const curtain = this.add.container();
    const frame = new Surface(this);
    // The child watches: touches on the example end here.
    frame.zone(480, 270, 960, 540).setInteractive();
    frame.picture(helper, 44, 40);
    pressable(frame.picture('close', 918, 40), close);
    for (const question of questions) await this.show(activity, question, curtain);
    close();
  }

  private async show(activity: AnyActivity, question: unknown, curtain: Phaser.GameObjects.Container) {
    let over = false;
    let voices = 0;
    const say = async (prompt: string, values: Values) => {
      voices++;
      await this.voice.getVoice(prompt, values);
      voices--;
    };
    const judge: Judge = {
      answer: () => true,
      tell() {
        over = true;
        play('right');
      },
      ask: (prompt, values) => void say(prompt, values),
      say,
      wrongStep: () => {},
    };
    const stage = new Stage<FamilyName>(this, activity.family, judge);
    this.stage = stage;
    stage.box.setScale(SCALE).setPosition(480 - 480 * SCALE, 286 - 270 * SCALE);
    curtain.add(stage.box);
    void activity.play(stage, question);
    await new Hand(this, stage).solve(
      () => over,
      () => voices > 0,
    );
    await stage.pause(1200);
    stage.end();
  }
}
