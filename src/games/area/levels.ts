// The levels of the games on perimeter and area.
import type { LevelSetups } from '../../catalogue/rows';
import { levelsWith } from '../levelsWith';

const level = levelsWith(() => import('./activities'));

export const levels = {
  sg24_1_4level1: level(all => all.roundFigures),
  sg24_2_4level1: level(all => all.insideFigures, { pause: { right: 2500 } }),
  GMPAR_01_G6level1: level(all => all.formulas, { explainedBy: 'demonstration', pause: { next: 500, end: 1000 } }),
} satisfies LevelSetups;
