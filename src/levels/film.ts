// The video of a demonstration, and the voices that go with it.
import { whenAway } from '../app/away';
import { session } from '../app/session';
import type { State } from '../app/state';
import type { Values } from '../app/voicePath';
import { demoFile } from '../catalogue';
import type { Game } from '../catalogue/game';
import { device } from '../device';
import type { Voice } from './voice';

/** The picture on which the video is shown. */
export const FILM = 'film';
/** A video that does not begin within this time is broken. */
const PATIENCE = 3000;

/** A prompt of the recorded game, with its milliseconds in the video. */
export interface Voiced {
  at: number;
  prompt: string;
  values: Values;
}

export class Film {
  private constructor(
    private readonly video: HTMLVideoElement,
    private readonly voices: readonly Voiced[],
  ) {}

  /** A game's video, running; nothing when the phone has none that plays. */
  static async of(game: Game, rate: number): Promise<Film | undefined> {
    const address = await device.files.address(session.baseUrl + demoFile(game, 'mp4'));
    if (!address) return;
    const video = document.createElement('video');
    video.muted = video.playsInline = true;
    video.defaultPlaybackRate = rate;
    video.src = address;
    const film = new Film(video, await voicesOf(game));
    const late = new Promise((_, refuse) => setTimeout(refuse, PATIENCE, new Error('It does not begin')));
    try {
      await Promise.race([video.play(), late]);
      return film;
    } catch (error) {
      console.warn(`The demonstration of "${game.id}" cannot be shown:`, error);
      film.close();
    }
  }

  /** Shows it over the whole screen, to its end or as long as the screen stays. */
  show(screen: State, voice: Voice, end: () => void) {
    const { video } = this;
    whenAway(
      screen,
      () => video.pause(),
      () => void video.play().catch(end),
    );
    screen.events.once('shutdown', () => {
      this.close();
      screen.textures.remove(FILM);
    });
    video.onended = video.onerror = end;
    this.project(screen);
    this.speak(screen, voice);
  }

  /** The canvas draws the video's current picture each time anew. */
  private project({ add, textures }: State) {
    const { videoWidth: width, videoHeight: height } = this.video;
    const texture = textures.create(FILM, this.video as unknown as HTMLImageElement, width, height);
    texture!.add('__BASE', 0, 0, 0, width, height);
    add.image(480, 270, FILM).setDisplaySize(960, 540);
  }

  /** Each voice goes by the video's own clock, also when that runs slowly or stands still. */
  private speak(screen: State, voice: Voice) {
    const left = [...this.voices];
    screen.time.addEvent({
      delay: 50,
      loop: true,
      callback: () => {
        if (!left.length || this.video.currentTime * 1000 < left[0].at) return;
        const { prompt, values } = left.shift()!;
        void voice.getVoice(prompt, values);
      },
    });
  }

  /** Frees the decoder: phones have few. */
  close() {
    const { video } = this;
    video.onended = video.onerror = null;
    video.removeAttribute('src');
    video.load();
  }
}

async function voicesOf(game: Game): Promise<Voiced[]> {
  try {
    const list = await device.files.read(session.baseUrl + demoFile(game, 'json'));
    return list ? JSON.parse(await list.text()) : [];
  } catch (error) {
    console.warn(`The demonstration of "${game.id}" stays silent:`, error);
    return [];
  }
}
