// How a family tells what its states play. The code behind a game is fetched when its state opens.
import type { Play } from '../catalogue/game';
import type { AnyActivity } from './activity';

/** `const play = playing(() => import('./activities'))`, then `play(all => all.bubbles, { rounds: 4 })` for a state. */
export const playing =
  <All>(fetch: () => Promise<All>) =>
  (choose: (all: All) => AnyActivity, more: Omit<Play, 'activity'> = {}): Play => ({
    activity: async () => choose(await fetch()),
    ...more,
  });
