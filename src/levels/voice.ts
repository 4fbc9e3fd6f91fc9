// The spoken prompt of a level: one at a time, in the child's language.
import { session } from '../app/session';
import { voicePath } from '../app/voicePath';
import { device } from '../device';

/** Files in Odiya are recorded at a third of the level. */
const ODIYA_GAIN = 3;

/** An element played louder than it is. */
export interface GainStage {
  context: AudioContext;
  source: MediaElementAudioSourceNode;
  gain: GainNode;
  media: HTMLMediaElement;
  amplify(factor: number): void;
  getAmpLevel(): number;
}

export function amplifyMedia(media: HTMLMediaElement, factor: number): GainStage {
  const context = new AudioContext();
  const source = context.createMediaElementSource(media);
  const gain = context.createGain();
  source.connect(gain).connect(context.destination);
  gain.gain.value = factor;
  return {
    context,
    source,
    gain,
    media,
    amplify: level => {
      gain.gain.value = level;
    },
    getAmpLevel: () => gain.gain.value,
  };
}

export class Voice {
  private playing?: { media: HTMLAudioElement; amplify?: GainStage; done(): void };
  private wanted = 0;

  /** Stops what is being said and says this. Ends with the voice, or at once when there is none. */
  async getVoice(prompt: string, values: Record<string, number> = {}): Promise<void> {
    this.stopVoice();
    const turn = this.wanted;
    const language = session.languageSelected || 'English';
    const address = await device.files.address(session.baseUrl + voicePath(language, prompt, values));
    if (!address || turn !== this.wanted) return;
    const media = new Audio(address);
    await new Promise<void>(done => {
      this.playing = { media, done };
      media.onended = media.onerror = () => done();
      if (language === 'Odiya') this.playing.amplify = amplifyMedia(media, ODIYA_GAIN);
      media.play().catch(() => done());
    });
    if (turn === this.wanted) this.stopVoice();
  }

  stopVoice() {
    this.wanted++;
    if (!this.playing) return;
    const { media, amplify, done } = this.playing;
    this.playing = undefined;
    media.pause();
    void amplify?.context.close();
    done();
  }
}
