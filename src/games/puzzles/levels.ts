// The levels of the number puzzles.
import type { LevelSetups } from '../../catalogue/rows';
import { levelsWith } from '../levelsWith';

const level = levelsWith(() => import('./activities'));

export const levels = {
  // The finished picture stays for a while.
  longdivision4: level(all => all.sequence, { tries: 'right', pause: { right: 3000 } }),
  longdivision6: level(all => all.sides, { tries: 'wrong', pause: { end: 500 } }),
} satisfies LevelSetups;
