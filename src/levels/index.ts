// Creates the framework's states for all levels and end screens.
import type * as Phaser from 'phaser';
import type { Game } from '../catalogue/game';
import { ChallengeLevel } from './challenge';
import { DEMO, Demonstration, DemoState } from './demo';
import { OlderEnd, PracticeEnd, Score } from './end';
import { EXAMPLE, Example } from './example';
import { LOADERS, Loader } from './loaders';
import { olderEnds } from './olderEnds';
import { PAGES, Pages } from './pages';
import { EarlyLevel, PracticeLevel } from './practice';
import { SeniorLevel } from './senior';

/** Adds the states of these games and those that all games share, without starting any. */
export function registerLevels({ scene }: Phaser.Game, games: readonly Game[]) {
  const add = (name: string, state: Phaser.Scene) => {
    if (!scene.getScene(name)) scene.add(name, state);
  };
  for (const game of games) {
    for (const [index, { state }] of game.levels.entries()) add(state, levelOf(game, index));
    if (game.frame === 'senior' && game.demoState) add(game.demoState, new DemoState(game.demoState));
  }
  add('score', new Score());
  for (const game of games) {
    // Several games can share an end state.
    if (game.frame === 'practice') add(game.end, new PracticeEnd(game));
    const older = olderEnds[game.levels[0].state];
    if (older) add(older, new OlderEnd(older, game));
  }
  for (const [name, state] of Object.entries(LOADERS)) add(name, new Loader(name, state));
  add(EXAMPLE, new Example());
  add(PAGES, new Pages());
  add(DEMO, new Demonstration());
}

function levelOf(game: Game, index: number) {
  switch (game.frame) {
    case 'practice':
      return game.id ? new PracticeLevel(game, index) : new EarlyLevel(game, index);
    case 'challenge':
      return new ChallengeLevel(game, index);
    case 'senior':
      return new SeniorLevel(game, index);
  }
}
