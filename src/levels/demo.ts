// The demonstration before a game, over the whole screen: its video, or the game itself where the phone has no video.
import { loadPictures } from '../app/pictures';
import { type StartData, State } from '../app/state';
import { games, type Listed } from '../catalogue';
import type { Demo, Game } from '../catalogue/game';
import type { Spot } from '../maths/plane';
import { Surface } from '../widgets/stage/surface';
import { pressable } from '../widgets/stage/touch';
import { Film } from './film';
import type { Handover } from './level';
import { menuOf } from './menu';
import { fetchGame, type Ready } from './ready';
import { Rehearsal } from './rehearsal';
import { Voice } from './voice';

export const DEMO = 'demo';
/** For games whose place in the menu has no values of its own. */
const PLAIN: Omit<Demo, 'video'> = { rate: 1, skipAfter: 1000 };
/** At the right end of the bar, where it covers nothing of the game. */
const IN_THE_BAR = { x: 930, y: 25 };

interface Shown extends StartData {
  game: Game;
  /** The video, or the states that the hand plays. */
  shows: Film | readonly Ready[];
  skipAfter: number;
  skipAt?: Spot;
}

/**
 * Leaves the screen for a game's demonstration, which opens the game when it is over or skipped. False when it cannot be
 * had and the child still waits: the game can start at once.
 */
export async function demonstrate(screen: State, game: Game, { rate, skipAfter, skipAt } = PLAIN): Promise<boolean> {
  const { left } = screen;
  try {
    await loadPictures(screen.game, 'shared');
    const film = await Film.of(game, rate);
    const shows = film ?? (await fetchGame(screen.game, game));
    if (left.aborted) film?.close();
    else screen.go(DEMO, { game, shows, skipAfter, skipAt } satisfies Shown);
    return true;
  } catch (error) {
    // The game needs the same and tells the child.
    console.warn(`"${game.levels[0].state}" has no demonstration:`, error);
    return left.aborted;
  }
}

/** From a tile to its game, which begins with its demonstration. Those of grades 6 to 8 show theirs themselves. */
export async function startGame(screen: State, { game, place }: Listed) {
  const shown = game.frame !== 'senior' && (await demonstrate(screen, game, place.demo));
  if (!shown) screen.go(game.levels[0].state);
}

export class Demonstration extends State<Shown> {
  constructor() {
    super(DEMO);
  }

  protected open({ game, shows, skipAfter, skipAt }: Shown) {
    const start = (skipped: boolean) => this.go(game.levels[0].state, { shown: true, skipped } satisfies Handover);
    const end = () => start(false);
    const back = () => this.go(menuOf(game));
    this.onBack(back);
    const voice = new Voice(this);
    if (shows instanceof Film) shows.show(this, voice, end);
    else void this.rehearse(shows, voice).finally(end);
    if (game.frame === 'senior' && game.demoBack) pressable(new Surface(this).picture('back', 28, 23, 40), back);
    this.time.delayedCall(skipAfter, () => this.offerSkip(() => start(true), skipAt));
  }

  /** The hand plays the game; the child watches. */
  private async rehearse(states: readonly Ready[], voice: Voice) {
    const rehearsal = new Rehearsal(this, (prompt, values) => voice.getVoice(prompt, values));
    const played = rehearsal.play(states);
    new Surface(this).zone(480, 270, 960, 540).setInteractive();
    await played;
  }

  private offerSkip(skip: () => void, { x, y }: Spot = IN_THE_BAR) {
    pressable(new Surface(this).picture('skip', x, y, 46), skip);
  }
}

/**
 * Some games have a name of their own for their demonstration, and one name may stand for several games, told apart by a
 * number. The game shows it when it starts.
 */
export class DemoState extends State<{ GameNumToStart?: number }> {
  protected open({ GameNumToStart }: { GameNumToStart?: number }) {
    const states = games
      .filter(game => game.frame === 'senior' && game.demoState === this.scene.key)
      .map(({ levels }) => levels[0].state);
    this.go(states.find(state => Number(state.match(/\d+/)) === GameNumToStart) ?? states[0]);
  }
}
