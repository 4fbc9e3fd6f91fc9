// The video of a demonstration, with its spoken prompts.
import { whenAway } from '../app/away';
import { session } from '../app/session';
import type { State } from '../app/state';
import type { Values } from '../app/voicePath';
import { demoFile } from '../catalogue';
import type { Game } from '../catalogue/game';
import { device } from '../device';
import type { Voice } from './voice';

/** The name of the texture that shows the video. */
export const FILM = 'film';
/** Milliseconds after which a video that has not started counts as broken. */
const PATIENCE = 3000;

/** The language of a video in which no words are written. */
export const ANY = 'any';

/** A prompt, and its time in the video in milliseconds. */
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

  /** Starts a game's video. Returns nothing if the phone has none that the child can read, or if it doesn't play. */
  static async of(game: Game, rate: number): Promise<Film | undefined> {
    const address = await device.files.address(session.baseUrl + demoFile(game, 'mp4'));
    if (!address || !(await isReadable(game))) return;
    const video = document.createElement('video');
    video.muted = video.playsInline = true;
    video.defaultPlaybackRate = rate;
    video.src = address;
    const film = new Film(video, await voicesOf(game));
    const late = new Promise((_, refuse) => setTimeout(refuse, PATIENCE, new Error('The video does not start')));
    try {
      await Promise.race([video.play(), late]);
      return film;
    } catch (error) {
      console.warn(`The demonstration of "${game.id}" cannot be shown:`, error);
      film.close();
    }
  }

  /** Shows the video on the whole screen until it ends or the screen closes. */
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

  /** Draws the video. The canvas takes its current picture in every frame. */
  private project({ add, textures }: State) {
    const { videoWidth: width, videoHeight: height } = this.video;
    const texture = textures.create(FILM, this.video as unknown as HTMLImageElement, width, height);
    texture!.add('__BASE', 0, 0, 0, width, height);
    add.image(480, 270, FILM).setDisplaySize(960, 540);
  }

  /** Says each prompt at its time in the video, also when the video is slow or stands still. */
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

  /** Frees the video's decoder, since phones have only a few. */
  close() {
    const { video } = this;
    video.onended = video.onerror = null;
    video.removeAttribute('src');
    video.load();
  }
}

/** Whether the child knows the words in a game's video. Videos are in English, and older ones don't say whether they have words. */
async function isReadable(game: Game): Promise<boolean> {
  if (session.languageSelected === 'English') return true;
  const language = await device.files.read(session.baseUrl + demoFile(game, 'language'));
  return (await language?.text()) === ANY;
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
