// The browser's side of the videos: the hand plays a game, step by step, and each step is a frame.
import { BufferTarget, CanvasSource, Mp4OutputFormat, Output } from 'mediabunny';
import * as Phaser from 'phaser';
import { lettersReady } from '../src/app/fonts';
import { type FamilyName, loadPictures } from '../src/app/pictures';
import { session } from '../src/app/session';
import { picturesHere } from '../src/app/sheet';
import { State } from '../src/app/state';
import type { Values } from '../src/app/voicePath';
import { gameOf } from '../src/catalogue';
import { device, useDevice } from '../src/device';
import { type AnyActivity, draw } from '../src/games/activity';
import { Bar, STAR } from '../src/levels/bar';
import type { Voiced } from '../src/levels/demo';
import { Hand } from '../src/levels/hand';
import { type Spot, Stage } from '../src/widgets/stage';
import { drawnFiles } from './drawnFiles';

declare const window: {
  /** The milliseconds that a prompt takes in the slowest language. */
  lengthOf(prompt: string, values: Values): Promise<number>;
};

export interface Recording {
  /** The mp4 file in base 64. */
  video: string;
  voices: Voiced[];
}

const RATE = 15;
const FRAME = 1000 / RATE;
/** One example as a rule; a second one when the first was over sooner than this. */
const SHORT = 8000;
const LONGEST = 180_000;
/** How long the solved question stays. */
const PRAISE = 2000;

interface Shown {
  activity: AnyActivity;
  rounds: number;
}

/** The hand solves the first questions of a game. */
class Rehearsal extends State<Shown> {
  now = 0;
  isOver = false;
  readonly voices: Voiced[] = [];
  /** What has to be known before the next frame. */
  pending: Promise<number> = Promise.resolve(0);
  private speaking = 0;
  private said: Promise<void> = Promise.resolve();

  constructor() {
    super('rehearsal');
  }

  protected async open({ activity, rounds }: Shown) {
    const bar = new Bar(this);
    bar.generateStarsForTheScene(rounds, 30);
    const questions = draw(activity, new Phaser.Math.RandomDataGenerator(['demonstration']), rounds).slice(0, 2);
    let left: unknown;
    for (const [i, question] of questions.entries()) {
      if (this.now > SHORT) break;
      bar.star(i, STAR.now);
      left = await this.show(activity, question, left, from => bar.winStar(i, from));
    }
    await this.said;
    this.isOver = true;
  }

  private async show(activity: AnyActivity, question: unknown, left: unknown, praise: (from: Spot) => void) {
    let solved = false;
    const stage = new Stage<FamilyName>(this, activity.family, {
      answer: () => true,
      tell(_, from) {
        solved = true;
        praise(from);
      },
      ask: (prompt, values) => void this.speak(prompt, values),
      say: (prompt, values) => this.speak(prompt, values),
      wrongStep: () => {},
    });
    this.children.sendToBack(stage.box);
    const played = activity.play(stage, question, left);
    const hand = new Hand(this, stage);
    await hand.solve(
      () => solved,
      () => this.speaking > 0,
    );
    const laid = await played;
    await stage.pause(PRAISE);
    stage.end();
    return laid;
  }

  /** One voice after another, each for as long as the slowest language needs. */
  private speak(prompt: string, values: Values): Promise<void> {
    this.speaking++;
    this.said = this.said.then(async () => {
      this.voices.push({ at: Math.round(this.now), prompt, values });
      this.pending = window.lengthOf(prompt, values);
      const length = await this.pending;
      await new Promise<void>(done => this.time.delayedCall(length, done));
      this.speaking--;
    });
    return this.said;
  }
}

let game: Phaser.Game | undefined;

async function opened() {
  useDevice({ ...device, files: await drawnFiles() });
  session.baseUrl = '';
  await lettersReady('0123');
  const game = new Phaser.Game({
    type: Phaser.CANVAS,
    width: 960,
    height: 540,
    banner: false,
    audio: { noAudio: true },
  });
  await new Promise<void>(done => game.events.once('ready', () => done()));
  game.loop.stop();
  return game;
}

async function record(state: string): Promise<Recording> {
  game ??= await opened();
  const level = gameOf(state)!.levels.find(level => level.state === state)!;
  const activity = await level.activity!();
  await Promise.all([loadPictures(game, 'shared'), loadPictures(game, activity.family)]);

  const output = new Output({ format: new Mp4OutputFormat(), target: new BufferTarget() });
  const film = new CanvasSource(game.canvas, { codec: 'avc', bitrate: 200_000, keyFrameInterval: 10 });
  output.addVideoTrack(film, { frameRate: RATE });
  await output.start();

  const rehearsal = new Rehearsal();
  game.scene.add('rehearsal', rehearsal, true, { activity, rounds: level.rounds ?? 6 } satisfies Shown);
  try {
    // Nothing is seen before the first pictures are there.
    game.step(0, 0);
    await picturesHere();
    for (let frame = 0; !rehearsal.isOver; frame++) {
      rehearsal.now = frame * FRAME;
      if (rehearsal.now > LONGEST) throw new Error('the hand finds no end');
      game.step(rehearsal.now, FRAME);
      await scheduler.postTask(() => Promise.all([rehearsal.pending, picturesHere()]));
      await film.add(frame / RATE, 1 / RATE);
    }
  } finally {
    game.scene.remove('rehearsal');
  }
  await output.finalize();
  return { video: base64(output.target.buffer!), voices: rehearsal.voices };
}

const base64 = (bytes: ArrayBuffer) =>
  btoa(Array.from(new Uint8Array(bytes), byte => String.fromCharCode(byte)).join(''));

const recorder = { record };
export type Recorder = typeof recorder;

Object.assign(window, { recorder });
