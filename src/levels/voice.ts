// The spoken prompts of a screen: one at a time, in the child's language. They end with the screen, and stand still while the app is away.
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

export class Voice {
  private playing?: { media: HTMLAudioElement; end(): void };
  /** What is being said by itself. */
  private saying?: { path: string; over: Promise<void> };
  private wanted = 0;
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

  /** Says this, unless the child is just hearing the same. Ends with the voice. */
  say(prompt: string, values: Values): Promise<void> {
    const path = soundOf(prompt, values);
    if (this.saying?.path === path) return this.saying.over;
    const over = this.getVoice(prompt, values).finally(() => {
      if (this.saying?.over === over) this.saying = undefined;
    });
    this.saying = { path, over };
    return over;
  }

  /** Stops what is being said and says this. Ends with the voice, or at once when there is none. */
  async getVoice(prompt: string, values: Values = {}): Promise<void> {
    // Prompts may wait for their turn when the child leaves.
    if (this.left) return;
    this.stopVoice();
    const turn = this.wanted;
    const gain = session.languageSelected === 'Odiya' ? ODIYA_GAIN : 1;
    try {
      const address = await device.files.address(session.baseUrl + soundOf(prompt, values));
      if (address && turn === this.wanted) await this.play(new Audio(address), gain);
    } catch (error) {
      console.warn(`"${prompt}" cannot be said:`, error);
    }
  }

  stopVoice() {
    this.wanted++;
    this.saying = undefined;
    this.playing?.end();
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
