// The states of the games on triangles and their activities.
import type { LevelSetups } from '../../catalogue/rows';
import { levelsWith } from '../levelsWith';

const level = levelsWith(() => import('./activities'));

export const levels = {
  GMLA_05_G7level1: level(all => all.thirdAngle, { explainedBy: 'bulb', pause: { right: 4000, next: 800, end: 0 } }),
  GMLA_06_G7level1: level(all => all.slices, { tries: 'wrong', pause: { next: 800, end: 0 } }),
  GMLA_07_G7level1: level(all => all.inequality, {
    speaks: 'once',
    tries: { answer: [1, 0], step: [1, 1] },
    pause: { right: 1500, next: 0 },
  }),
} satisfies LevelSetups;
