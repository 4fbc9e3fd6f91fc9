// Runs in the page that records demonstrations: the hand plays a game, step by step, and each step is a frame of the video.
import { BufferTarget, CanvasSource, Mp4OutputFormat, Output } from 'mediabunny';
import * as Phaser from 'phaser';
import { lettersReady } from '../src/app/fonts';
import { session } from '../src/app/session';
import { picturesHere } from '../src/app/sheet';
import { State } from '../src/app/state';
import type { Values } from '../src/app/voicePath';
import { gameOf } from '../src/catalogue';
import { device, useDevice } from '../src/device';
import { ANY, type Voiced } from '../src/levels/film';
import { fetchGame, type Ready } from '../src/levels/ready';
import { Rehearsal } from '../src/levels/rehearsal';
import { drawnFiles } from './drawnFiles';

declare const window: {
  /** Returns the milliseconds that a prompt takes in the slowest language. */
  lengthOf(prompt: string, values: Values): Promise<number>;
};

interface Recording {
  /** The mp4 file in base 64. */
  video: string;
  /** The language of the words in the video, or `ANY` if there are none. */
  language: string;
  voices: Voiced[];
}

const RATE = 15;
const FRAME = 1000 / RATE;
const LONGEST = 180_000;

/** The state that is filmed. */
class Take extends State<{ states: readonly Ready[] }> {
  now = 0;
  isOver = false;
  readonly voices: Voiced[] = [];
  /** The length of a prompt, which has to be known before the next frame. */
  pending: Promise<number> = Promise.resolve(0);

  protected async open({ states }: { states: readonly Ready[] }) {
    await new Rehearsal(this, (prompt, values) => this.say(prompt, values)).play(states);
    this.isOver = true;
  }

  /** Notes a prompt, and waits as long as the slowest language needs for it. */
  private async say(prompt: string, values: Values) {
    this.voices.push({ at: Math.round(this.now), prompt, values });
    this.pending = window.lengthOf(prompt, values);
    const length = await this.pending;
    await new Promise<void>(done => this.time.delayedCall(length, done));
  }
}

/** The language of the game that is played. It stays `ANY` until the game asks for the child's language, to write words. */
let language = ANY;
const { languageSelected } = session;
Object.defineProperty(session, 'languageSelected', {
  get() {
    language = languageSelected;
    return languageSelected;
  },
});

let game: Phaser.Game | undefined;

async function opened() {
  useDevice({ ...device, files: await drawnFiles() });
  session.baseUrl = '';
  await lettersReady();
  const fresh = new Phaser.Game({
    type: Phaser.CANVAS,
    width: 960,
    height: 540,
    banner: false,
    audio: { noAudio: true },
  });
  await new Promise<void>(done => fresh.events.once('ready', () => done()));
  fresh.loop.stop();
  return fresh;
}

async function record(state: string): Promise<Recording> {
  game ??= await opened();
  const states = await fetchGame(game, gameOf(state)!);

  const output = new Output({ format: new Mp4OutputFormat(), target: new BufferTarget() });
  const film = new CanvasSource(game.canvas, { codec: 'avc', bitrate: 200_000, keyFrameInterval: 10 });
  output.addVideoTrack(film, { frameRate: RATE });
  await output.start();

  language = ANY;
  const take = new Take('take');
  game.scene.add('take', take, true, { states });
  try {
    // Lays out the first question, so that its pictures are there before the first frame.
    game.step(0, 0);
    await picturesHere();
    for (let frame = 0; !take.isOver; frame++) {
      take.now = frame * FRAME;
      if (take.now > LONGEST) throw new Error('the game does not end');
      game.step(take.now, FRAME);
      await scheduler.postTask(() => Promise.all([take.pending, picturesHere()]));
      await film.add(frame / RATE, 1 / RATE);
    }
  } finally {
    game.scene.remove('take');
  }
  await output.finalize();
  return { video: base64(output.target.buffer!), language, voices: take.voices };
}

const base64 = (bytes: ArrayBuffer) =>
  btoa(Array.from(new Uint8Array(bytes), byte => String.fromCharCode(byte)).join(''));

const recorder = { record };
export type Recorder = typeof recorder;

Object.assign(window, { recorder });
