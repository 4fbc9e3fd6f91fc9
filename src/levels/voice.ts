// The spoken prompts of a screen: one after another, in the child's language. Only the child cuts one off: by its next touch,
// by the speaker, by leaving. They stand still while the app is away.
import type * as Phaser from 'phaser';
import { whenAway } from '../app/away';
import { session } from '../app/session';
import { type Values, voicePath } from '../app/voicePath';
import { device } from '../device';

/** Files in Odiya are recorded at a third of the level. */
const ODIYA_GAIN = 3;
/** A voice that has not moved on for so long is over: no game waits for it. */
const PATIENCE = 2000;

/** Two prompts with one path sound the same. */
export const soundOf = (prompt: string, values: Values) => voicePath(session.languageSelected, prompt, values);

/** Makes an element louder than it is, until the context is closed. */
function amplifyMedia(media: HTMLMediaElement, factor: number): AudioContext {
  const context = new AudioContext();
  const gain = context.createGain();
  gain.gain.value = factor;
  context.createMediaElementSource(media).connect(gain).connect(context.destination);
  return context;
}

/** A prompt that the game says by itself. */
interface Saying {
  path: string;
  over: Promise<void>;
  /** The child has touched something since: it may be cut off. */
  isOld?: true;
}

export class Voice {
  private playing?: { media: HTMLAudioElement; end(): void };
  /** The last prompt in line: it sounds, or waits for those before it. */
  private saying?: Saying;
  /** Each stop begins a new line. */
  private line = 0;
  private left = false;

  constructor(private readonly screen: Phaser.Scene) {
    whenAway(
      screen,
      () => this.playing?.media.pause(),
      () => void this.playing?.media.play().catch(() => this.stopVoice()),
    );
    screen.events.once('shutdown', () => {
      this.stopVoice();
      this.left = true;
    });
  }

  /** Says this after what the child is still to hear, unless that is the same. Ends with the voice. */
  say(prompt: string, values: Values): Promise<void> {
    const path = soundOf(prompt, values);
    if (this.saying?.path === path) return this.saying.over;
    this.giveWay();
    const { line, saying } = this;
    const speak = () => this.getVoice(prompt, values, line);
    const over = (saying ? saying.over.then(speak) : speak()).finally(() => {
      if (this.saying?.over === over) this.saying = undefined;
    });
    this.saying = { path, over };
    return over;
  }

  /** The child has touched something. */
  touched() {
    if (this.saying) this.saying.isOld = true;
  }

  /** Stops what was said before the child's last touch. */
  giveWay() {
    if (this.saying?.isOld) this.stopVoice();
  }

  /** Ends when the child has heard all that was said since its last touch. */
  async heard() {
    if (!this.saying?.isOld) await this.saying?.over;
  }

  /**
   * Says this in place of all that was to be said, or in a line, unless that was stopped. Ends with the voice, or at once when
   * there is none.
   */
  async getVoice(prompt: string, values: Values = {}, line = this.stopVoice()): Promise<void> {
    // Prompts may wait for their turn when the child leaves.
    if (this.left || line !== this.line) return;
    const gain = session.languageSelected === 'Odiya' ? ODIYA_GAIN : 1;
    try {
      const address = await device.files.address(session.baseUrl + soundOf(prompt, values));
      if (address && line === this.line) await this.play(new Audio(address), gain);
    } catch (error) {
      console.warn(`"${prompt}" cannot be said:`, error);
    }
  }

  stopVoice() {
    this.saying = undefined;
    this.playing?.end();
    return ++this.line;
  }

  private play(media: HTMLAudioElement, gain: number) {
    const loud = gain === 1 ? undefined : amplifyMedia(media, gain);
    return new Promise<void>(done => {
      let heard = 0;
      const watch = this.screen.time.addEvent({
        delay: PATIENCE,
        loop: true,
        callback: () => {
          if (media.currentTime === heard) end();
          heard = media.currentTime;
        },
      });
      const end = () => {
        // A voice that was stopped still reports an end of its own.
        if (this.playing?.media !== media) return;
        this.playing = undefined;
        watch.remove();
        media.pause();
        void loud?.close();
        done();
      };
      this.playing = { media, end };
      media.onended = media.onerror = end;
      media.play().catch(end);
    });
  }
}
