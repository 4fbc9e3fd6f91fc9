// A game that plays itself: the pointing hand makes the touches of a child who knows the answer. Demonstrations, their videos and
// hints show it.
import * as Phaser from 'phaser';
import type { FamilyName } from '../app/pictures';
import { type AnyActivity, draw, lessons } from '../games/activity';
import { type Judge, type Spot, Stage } from '../widgets/stage/stage';
import { Bar } from './bar';
import { Hand } from './hand';
import type { Ready } from './ready';
import { STAR } from './run';

/** Milliseconds within which a second question is shown, if the activity doesn't name the questions that teach it. */
const SHORT = 8000;
/** The least time in milliseconds for which a solved question stays. Everything is said before the next one. */
const PRAISE = 2000;

export class Rehearsal {
  /** The stage of the question that is shown now. */
  stage?: Stage<FamilyName>;
  /** The number of prompts that are being said or wait for their turn. The hand rests meanwhile. */
  private voices = 0;
  private said: Promise<void> = Promise.resolve();
  /** The last prompt with its values. */
  private last = '';

  constructor(
    private readonly scene: Phaser.Scene,
    private readonly say: Judge['say'],
    /** The container of the questions, below everything that is added to the screen later. */
    private readonly floor = scene.add.container(),
  ) {}

  /** Plays the beginning of a game: one or two questions of each activity, or those that teach it. */
  async play(levels: readonly Ready[]) {
    const bar = new Bar(this.scene);
    bar.generateStarsForTheScene(
      levels.reduce((sum, { rounds }) => sum + rounds, 0),
      30,
    );
    let isLong = false;
    this.scene.time.delayedCall(SHORT, () => {
      isLong = true;
    });
    const random = new Phaser.Math.RandomDataGenerator(['demonstration']);
    let star = 0;
    for (const { activity, rounds } of levels.filter(isNew)) {
      let left: unknown;
      const taught = lessons(activity, random, rounds);
      for (const [i, question] of (taught ?? draw(activity, random, rounds).slice(0, 2)).entries()) {
        if (!taught && i > 0 && isLong) break;
        bar.star(star, STAR.now);
        left = await this.solve(activity, question, from => bar.winStar(star, from), left);
        star++;
      }
    }
  }

  /** Solves one question. Returns what it leaves on the table for the next one. */
  async solve(activity: AnyActivity, question: unknown, praise: (from: Spot) => void, left?: unknown) {
    let isOver = false;
    const speak: Judge['say'] = (prompt, values) => this.speak(prompt, values);
    const stage = new Stage<FamilyName>(this.scene, activity.family, {
      answer: () => true,
      verdict: (_, from) => praise(from),
      ask: speak,
      say: speak,
    });
    this.stage = stage;
    this.floor.add(stage.box);
    const hand = new Hand(this.scene, stage);
    // Some games continue after the star, so the hand plays until the activity ends.
    void hand.solve(
      () => isOver,
      () => this.voices > 0,
    );
    const laid = await activity.play(stage, question, left);
    isOver = true;
    await Promise.all([stage.pause(PRAISE), this.said]);
    stage.end();
    return laid;
  }

  /** Says prompts one after another, and none twice in a row. */
  private speak(...prompt: Parameters<Judge['say']>): Promise<void> {
    const now = JSON.stringify(prompt);
    if (this.voices && this.last === now) return this.said;
    this.last = now;
    this.voices++;
    this.said = this.said
      .then(() => this.say(...prompt))
      .finally(() => {
        this.voices--;
      });
    return this.said;
  }
}

/** Whether this level is the first with its activity. */
const isNew = ({ activity }: Ready, i: number, levels: readonly Ready[]) =>
  levels.findIndex(other => other.activity === activity) === i;
