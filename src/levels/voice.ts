// The spoken prompts of a screen, one after another, in the child's language. Only the child interrupts them: with its next
// touch, with the speaker button or by leaving. They pause while the app is in the background.
import type * as Phaser from 'phaser';
import { whenAway } from '../app/away';
import { session } from '../app/session';
import { type Values, voicePath } from '../app/voicePath';
import { device } from '../device';

/** The amplification of Odiya recordings, which are three times too quiet. */
const ODIYA_GAIN = 3;
/** Milliseconds after which a voice that stands still counts as over, so that no game waits for ever. */
const PATIENCE = 2000;

/** The path of a prompt's sound. Prompts with the same path sound the same. */
export const soundOf = (prompt: string, values: Values) => voicePath(session.languageSelected, prompt, values);

/** Makes a sound louder until the returned context is closed. */
function amplifyMedia(media: HTMLMediaElement, factor: number): AudioContext {
  const context = new AudioContext();
  const gain = context.createGain();
  gain.gain.value = factor;
  context.createMediaElementSource(media).connect(gain).connect(context.destination);
  return context;
}

/** A prompt that is being said or waits for its turn. */
interface Saying {
  path: string;
  over: Promise<void>;
  /** Whether the child has touched something since. The prompt can then be interrupted. */
  isOld?: true;
}

export class Voice {
  private playing?: { media: HTMLAudioElement; end(): void };
  /** The last prompt in the queue. */
  private saying?: Saying;
  /** The number of the queue. Each stop begins a new one. */
  private queue = 0;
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

  /**
   * Says a prompt after those that the child has not heard yet. Does nothing if the last of them is the same. Ends with the
   * voice.
   */
  say(prompt: string, values: Values): Promise<void> {
    const path = soundOf(prompt, values);
    if (this.saying?.path === path) return this.saying.over;
    this.giveWay();
    const { queue, saying } = this;
    const speak = () => this.getVoice(prompt, values, queue);
    const over = (saying ? saying.over.then(speak) : speak()).finally(() => {
      if (this.saying?.over === over) this.saying = undefined;
    });
    this.saying = { path, over };
    return over;
  }

  /** Called when the child has touched something. */
  touched() {
    if (this.saying) this.saying.isOld = true;
  }

  /** Stops what was said before the child's last touch. */
  giveWay() {
    if (this.saying?.isOld) this.stopVoice();
  }

  /** Waits until everything is said that was asked since the child's last touch. */
  async heard() {
    if (!this.saying?.isOld) await this.saying?.over;
  }

  /**
   * Says a prompt of a queue, unless the queue was stopped. Without a queue it drops all other prompts and is said at once. Ends
   * with the voice, or at once if there is none.
   */
  async getVoice(prompt: string, values: Values, queue?: number): Promise<void> {
    const own = queue ?? this.stopVoice();
    // The child may have left while the prompt was waiting.
    if (this.left || own !== this.queue) return;
    const gain = session.languageSelected === 'Odiya' ? ODIYA_GAIN : 1;
    try {
      const address = await device.files.address(session.baseUrl + soundOf(prompt, values));
      if (address && own === this.queue) await this.play(new Audio(address), gain);
    } catch (error) {
      console.warn(`"${prompt}" cannot be said:`, error);
    }
  }

  /** Silences everything, and returns the number of the new queue. */
  stopVoice() {
    this.saying = undefined;
    this.playing?.end();
    return ++this.queue;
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
        // A voice that was stopped still reports its end.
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
