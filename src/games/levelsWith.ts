// Lets a family's `levels.ts` name the activity of each state. The activities' code is fetched when the state opens.
import type { LevelSetup } from '../catalogue/game';
import type { AnyActivity } from './activity';

type Ways = Omit<LevelSetup, 'activity'>;

/**
 * Use it as `const level = levelsWith(() => import('./activities'))`, then `level(all => all.bubbles, { rounds: 4 })`
 * for each state. `usual` applies to all states that don't say otherwise.
 */
export const levelsWith =
  <All>(fetch: () => Promise<All>, usual: Ways = {}) =>
  (choose: (all: All) => AnyActivity, more: Ways = {}): LevelSetup => ({
    activity: async () => choose(await fetch()),
    ...usual,
    ...more,
  });
