// The levels of the games on written methods.
import type { LevelSetups } from '../../catalogue/rows';
import { levelsWith } from '../levelsWith';

const level = levelsWith(() => import('./activities'));

export const levels = {
  longdivision1: level(all => all.division, { tries: { answer: [1, 0], step: [1, 0] }, pause: { right: 500 } }),
  longdivision5: level(all => all.multiplication, { tries: { step: [1, 0] }, pause: { end: 500 } }),
} satisfies LevelSetups;
