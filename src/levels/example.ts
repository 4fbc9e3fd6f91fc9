// A pop-up in which the hand solves examples of the game, while the open question waits below.
import type * as Phaser from 'phaser';
import { State } from '../app/state';
import type { AnyActivity } from './activity';
import { Hand } from './hand';
import { play } from './sounds';
import { type Judge, Stage, type Thing } from './stage';
import { reachable } from './touch';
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
  private readonly voice = new Voice();

  constructor() {
    super(EXAMPLE);
  }

  protected async open({ activity, questions, helper, done }: Shown) {
    this.events.once('shutdown', () => {
      this.voice.stopVoice();
      done();
    });
    this.add.rectangle(480, 270, 960, 540, 0x1f3f66, 0.7);
    this.add.rectangle(480, 286, 960 * SCALE + 12, 540 * SCALE + 12, 0xffffff).setRounded(10);
    const curtain = this.add.container();
    const frame = new Stage(this, silent);
    // The child watches: touches on the example end here.
    frame.zone(480, 270, 960, 540).setInteractive();
    const close = frame.picture('close', 918, 40);
    frame.picture(helper, 44, 40);
    reachable(close as Thing).on('pointerdown', () => {
      play('click');
      this.scene.stop();
    });
    for (const question of questions) await this.show(activity, question, curtain);
    this.scene.stop();
  }

  private async show(activity: AnyActivity, question: unknown, curtain: Phaser.GameObjects.Container) {
    let over = false;
    const judge: Judge = {
      answer: () => {
        over = true;
        play('right');
        return true;
      },
      ask: (prompt, values) => void this.voice.getVoice(prompt, values),
      say: (prompt, values) => this.voice.getVoice(prompt, values),
      wrongStep: () => {},
    };
    const stage = new Stage(this, judge);
    stage.box.setScale(SCALE).setPosition(480 - 480 * SCALE, 286 - 270 * SCALE);
    curtain.add(stage.box);
    void activity.play(stage, question);
    await new Hand(this, stage).solve(() => over);
    await stage.pause(1200);
    stage.end();
  }
}

const silent: Judge = { answer: () => true, ask: () => {}, say: async () => {}, wrongStep: () => {} };
