// The states of the games on terms and expressions, and their activities.
import type { LevelSetups } from '../../catalogue/rows';
import { levelsWith } from '../levelsWith';

const level = levelsWith(() => import('./activities'));

const SORTING = { explainedBy: 'itself', tries: { fromStar: true }, pause: { right: 800, next: 0 } } as const;

export const levels = {
  // Help is the recorded demonstration. An example in the game itself would have other cards, and the child would remember
  // those.
  AL_MEM_G6level1: level(all => all.memory, {
    explainedBy: 'demonstration',
    rounds: 4,
    pause: { right: 0, next: 0, end: 1000 },
  }),
  AL_MAZE_G6level1: level(all => all.maze),

  AL_SORT1_G7level1: level(all => all.cannons, SORTING),
  AL_SORT2_G7level1: level(all => all.baskets, SORTING),

  AL_TAR_G7level1: level(all => all.triangles, {
    explainedBy: 'bulb',
    rounds: 12,
    starRow: 6,
    tries: { fromStar: true },
    pause: { right: 1300, next: 0, end: 1000 },
  }),
} satisfies LevelSetups;
