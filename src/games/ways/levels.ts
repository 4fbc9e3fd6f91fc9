// The levels of the games on ways on a board.
import type { LevelSetups } from '../../catalogue/rows';
import { levelsWith } from '../levelsWith';

const board = levelsWith(() => import('./walk'));
const room = levelsWith(() => import('./robot'));

export const levels = {
  // A wrong end leads back to the start, and reports don't count it as a try.
  sg15_1_3level1: board(all => all.walk, { tries: 'right', pause: { right: 1000, end: 1000 } }),
  sg15_2_3level1: room(all => all.robot, { pause: { right: 2000, next: 1000 } }),
} satisfies LevelSetups;
