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
export function registerLevels(game: Phaser.Game, rows: readonly Game[]) {
  const add = (name: string, state: Phaser.Scene) => {
    if (!game.scene.getScene(name)) game.scene.add(name, state);
  };
  for (const row of rows) {
    for (const [index, { state }] of row.levels.entries()) add(state, levelOf(row, index));
    if (row.frame === 'senior' && row.demoState) add(row.demoState, new DemoState(row.demoState));
  }
  add('score', new Score());
  for (const row of rows) {
    // Several games can share an end state.
    if (row.frame === 'practice') add(row.end, new PracticeEnd(row));
    const older = olderEnds[row.levels[0].state];
    if (older) add(older, new OlderEnd(older, row));
  }
  for (const [name, state] of Object.entries(LOADERS)) add(name, new Loader(name, state));
  add(EXAMPLE, new Example());
  add(PAGES, new Pages());
  add(DEMO, new Demonstration());
}

function levelOf(row: Game, index: number) {
  switch (row.frame) {
    case 'practice':
      return row.id ? new PracticeLevel(row, index) : new EarlyLevel(row, index);
    case 'challenge':
      return new ChallengeLevel(row, index);
    case 'senior':
      return new SeniorLevel(row, index);
  }
}
