// The states of the games on powers and rational numbers, and their activities.
import type { LevelSetups } from '../../catalogue/rows';
import { levelsWith } from '../levelsWith';

const level = levelsWith(() => import('./activities'), { tries: { fromStar: true } });

export const levels = {
  NS_RN_G8level1: level(all => all.rationalNumbers, { explainedBy: 'itself', pause: { next: 0, end: 1000 } }),
  NS_SQ_CUB_G8level1: level(all => all.squaresAndCubes, { speaks: 'always', pause: { next: 0, end: 0 } }),
} satisfies LevelSetups;
