// The demonstration before a game: its video over the whole screen, with voices in the child's language.
import { loadPictures } from '../app/pictures';
import { session } from '../app/session';
import { State } from '../app/state';
import type { Values } from '../app/voicePath';
import { demoFile, games, isBuilt, type Listed } from '../catalogue';
import type { Demo, Game } from '../catalogue/game';
import { device } from '../device';
import { Surface } from '../widgets/surface';
import { pressable } from '../widgets/touch';
import type { Handover } from './level';
import { menuOf } from './menu';
import { Voice } from './voice';

export const DEMO = 'demo';
/** For games whose place in the menu has no values of its own. */
const PLAIN = { rate: 1, skipAfter: 1000 };
/** A video that does not begin within this time is broken. */
const PATIENCE = 3000;

/** A prompt of the recorded game, with its milliseconds in the video. */
export interface Voiced {
  at: number;
  prompt: string;
  values: Values;
}

interface Shown {
  game: Game;
  film: HTMLVideoElement;
  voices: readonly Voiced[];
  skipAfter: number;
}

/**
 * Leaves the screen for a game's demonstration, which opens the game when it is over or skipped. False when there is
 * none that plays: the game can start at once.
 */
export async function demonstrate(screen: State, game: Game, { rate, skipAfter }: Omit<Demo, 'video'> = PLAIN) {
  const film = await filmOf(game, rate);
  if (!film) return false;
  const [voices] = await Promise.all([voicesOf(game), loadPictures(screen.game, 'shared')]);
  if (screen.isLeft) close(film);
  else screen.go(DEMO, { game, film, voices, skipAfter } satisfies Shown);
  return true;
}

/** From a tile to its game, which begins with its demonstration. Those of grades 6 to 8 show theirs themselves. */
export async function startGame(screen: State, { game, place }: Listed) {
  const shown = game.frame !== 'senior' && (await demonstrate(screen, game, place.demo));
  if (!shown) screen.go(game.levels[0].state);
}

/** The running video. */
async function filmOf(game: Game, rate: number): Promise<HTMLVideoElement | undefined> {
  const address = await device.files.address(session.baseUrl + demoFile(game, 'mp4'));
  if (!address) return;
  const film = document.createElement('video');
  film.muted = film.playsInline = true;
  film.defaultPlaybackRate = rate;
  film.src = address;
  const late = new Promise((_, refuse) => setTimeout(refuse, PATIENCE, new Error('It does not begin')));
  try {
    await Promise.race([film.play(), late]);
    return film;
  } catch (error) {
    console.warn(`The demonstration of "${game.id}" cannot be shown:`, error);
    close(film);
  }
}

/** Frees the decoder: phones have few. */
function close(film: HTMLVideoElement) {
  film.removeAttribute('src');
  film.load();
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

export class Demonstration extends State<Shown> {
  constructor() {
    super(DEMO);
  }

  protected open({ game, film, voices, skipAfter }: Shown) {
    const end = () => this.go(game.levels[0].state, { shown: true } satisfies Handover);
    const voice = new Voice(this);
    const leave = device.onBack(() => this.go(menuOf(game)));
    const hold = () => film.pause();
    const goOn = () => void film.play().catch(end);
    this.game.events.on('pause', hold).on('resume', goOn);
    this.events.once('shutdown', () => {
      leave();
      this.game.events.off('pause', hold).off('resume', goOn);
      film.onended = film.onerror = null;
      close(film);
      this.textures.remove(DEMO);
    });
    film.onended = film.onerror = end;
    this.show(film);
    this.speak(film, voice, voices);
    this.time.delayedCall(skipAfter, () => this.offerSkip(end));
  }

  /** The canvas draws the video's current picture each time anew. */
  private show(film: HTMLVideoElement) {
    const { videoWidth: width, videoHeight: height } = film;
    const texture = this.textures.create(DEMO, film as unknown as HTMLImageElement, width, height);
    texture!.add('__BASE', 0, 0, 0, width, height);
    this.add.image(480, 270, DEMO).setDisplaySize(960, 540);
  }

  /** Each voice goes by the video's own clock, also when that runs slowly or stands still. */
  private speak(film: HTMLVideoElement, voice: Voice, voices: readonly Voiced[]) {
    const left = [...voices];
    this.time.addEvent({
      delay: 50,
      loop: true,
      callback: () => {
        if (!left.length || film.currentTime * 1000 < left[0].at) return;
        const { prompt, values } = left.shift()!;
        void voice.getVoice(prompt, values);
      },
    });
  }

  private offerSkip(skip: () => void) {
    pressable(new Surface(this).picture('skip', 900, 64, 84), skip);
  }
}

/**
 * Some games have a name of their own for their demonstration, and one name may stand for several games, told apart by a
 * number. The game shows it when it starts.
 */
export class DemoState extends State<{ GameNumToStart?: number }> {
  protected open({ GameNumToStart }: { GameNumToStart?: number }) {
    const states = games
      .filter(game => game.frame === 'senior' && game.demoState === this.scene.key && isBuilt(game))
      .map(({ levels }) => levels[0].state);
    this.go(states.find(state => Number(state.match(/\d+/)) === GameNumToStart) ?? states[0]);
  }
}
