// How a family tells what its states play. The code behind a game is fetched when its state opens.
import type { Play } from '../catalogue/game';
import type { AnyActivity } from './activity';

type Ways = Omit<Play, 'activity'>;

/**
 * `const play = playing(() => import('./activities'))`, then `play(all => all.bubbles, { rounds: 4 })` for a state. `usual`
 * holds for all states that don't say otherwise.
 */
export const playing =
  <All>(fetch: () => Promise<All>, usual: Ways = {}) =>
  (choose: (all: All) => AnyActivity, more: Ways = {}): Play => ({
    activity: async () => choose(await fetch()),
    ...usual,
    ...more,
  });
