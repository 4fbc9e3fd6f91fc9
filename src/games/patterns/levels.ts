// The states of the games on patterns and their activities.
import type { LevelSetups } from '../../catalogue/rows';
import { levelsWith } from '../levelsWith';

const matches = levelsWith(() => import('./matchsticks'));
const table = levelsWith(() => import('./table'));

export const levels = {
  ALP_01_G6level1: matches(all => all.matchsticks, { tries: 'right', pause: { next: 0, end: 0 } }),
  ALP_02_G6level1: table(all => all.inputAndOutput, { pause: { next: 500, end: 1000 } }),
} satisfies LevelSetups;
