// The states of the games on areas within areas, surfaces and volumes, and their activities.
import type { LevelSetups } from '../../catalogue/rows';
import { levelsWith } from '../levelsWith';

const level = levelsWith(() => import('./activities'), { explainedBy: 'bulb', tries: { fromStar: true } });

export const levels = {
  GMM_01_G8level1: level(all => all.inShapes, { pause: { next: 0, end: 500 } }),
  GMM_04_G8level1: level(all => all.inCircle, { pause: { next: 0, end: 500 } }),
  GMM_02_G8level1: level(all => all.surface, { speaks: 'always', pause: { next: 0, end: 500 } }),
  GMM_03_G8level1: level(all => all.cuboid, {
    tries: { answer: [0, 1], fromStar: true },
    pause: { right: 3000, next: 800, end: 0 },
  }),
  GMM_05_G8level1: level(all => all.cylinder, { speaks: 'once', pause: { next: 500, end: 500 } }),
  GMPYTH_G7level1: level(all => all.pythagoras, {
    tries: 'all',
    pause: { right: 1200, next: 500, end: 1000 },
  }),
} satisfies LevelSetups;
