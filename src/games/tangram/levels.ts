// The levels of the games on shapes that make a figure.
import type { LevelSetups } from '../../catalogue/rows';
import { levelsWith } from '../levelsWith';

const picture = levelsWith(() => import('./missing'));
const puzzle = levelsWith(() => import('./puzzles'));

export const levels = {
  sg11_1_3level1: picture(all => all.missingShape, { rounds: 5 }),
  sg12_1_3level1: puzzle(all => all.pictures, { pause: { right: 1300 } }),
  sg14_1_3level1: puzzle(all => all.cells, { pause: { right: 2000 } }),
  sg17_1_4level1: puzzle(all => all.figures, { pause: { right: 2000 } }),
} satisfies LevelSetups;
