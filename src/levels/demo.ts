// The demonstration before a game: a video, or the game played by the hand if the phone has no video.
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
/** The settings of games whose menu has none for the demonstration: speed, and milliseconds until it can be skipped. */
const PLAIN: Omit<Demo, 'video'> = { rate: 1, skipAfter: 1000 };
/** The place of the skip button at the right end of the bar, where it covers nothing of the game. */
const IN_THE_BAR = { x: 930, y: 25 };

interface Shown extends StartData {
  game: Game;
  /** The video, or the levels that the hand plays. */
  shows: Film | readonly Ready[];
  skipAfter: number;
  skipAt?: Spot;
}

/**
 * Leaves the screen for a game's demonstration, which starts the game when it is over or skipped. Returns false if it can't be
 * shown and the child still waits; then start the game at once.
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
    // The game needs the same files, and tells the child if they are missing.
    console.warn(`"${game.levels[0].state}" has no demonstration:`, error);
    return left.aborted;
  }
}

/** Starts a game from its tile, with the demonstration first. Games of grades 6 to 8 show theirs themselves. */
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

  /** Lets the hand play the game while the child watches. */
  private async rehearse(levels: readonly Ready[], voice: Voice) {
    const rehearsal = new Rehearsal(this, (prompt, values) => voice.getVoice(prompt, values));
    const played = rehearsal.play(levels);
    new Surface(this).zone(480, 270, 960, 540).setInteractive();
    await played;
  }

  private offerSkip(skip: () => void, { x, y }: Spot = IN_THE_BAR) {
    pressable(new Surface(this).picture('skip', x, y, 46), skip);
  }
}

/**
 * A state that only starts a game, which then shows its demonstration. Several games can share one such state; a number tells
 * them apart.
 */
export class DemoState extends State<{ GameNumToStart?: number }> {
  protected open({ GameNumToStart }: { GameNumToStart?: number }) {
    const states = games
      .filter(game => game.frame === 'senior' && game.demoState === this.scene.key)
      .map(({ levels }) => levels[0].state);
    this.go(states.find(state => Number(state.match(/\d+/)) === GameNumToStart) ?? states[0]);
  }
}
