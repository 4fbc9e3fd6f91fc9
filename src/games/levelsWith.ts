// How a family tells what its states play. The code behind a game is fetched when its state opens.
import type { LevelSetup } from '../catalogue/game';
import type { AnyActivity } from './activity';

type Ways = Omit<LevelSetup, 'activity'>;

/**
 * `const play = playing(() => import('./activities'))`, then `play(all => all.bubbles, { rounds: 4 })` for a state. `usual`
 * holds for all states that don't say otherwise.
 */
export const levelsWith =
  <All>(fetch: () => Promise<All>, usual: Ways = {}) =>
  (choose: (all: All) => AnyActivity, more: Ways = {}): LevelSetup => ({
    activity: async () => choose(await fetch()),
    ...usual,
    ...more,
  });
