// What the states on areas within areas, surfaces and volumes play.
import type { Plays } from '../../catalogue/rows';
import { playing } from '../playing';

const play = playing(() => import('./activities'), { explainedBy: 'bulb', tries: { fromStar: true } });

export const plays = {
  GMM_01_G8level1: play(all => all.inShapes, { pause: { next: 0, end: 500 } }),
  GMM_04_G8level1: play(all => all.inCircle, { pause: { next: 0, end: 500 } }),
  GMM_02_G8level1: play(all => all.surface, { speaks: 'always', pause: { next: 0, end: 500 } }),
  GMM_03_G8level1: play(all => all.cuboid, {
    tries: { answer: [0, 1], fromStar: true },
    pause: { right: 3000, next: 800, end: 0 },
  }),
  GMM_05_G8level1: play(all => all.cylinder, { speaks: 'once', pause: { next: 500, end: 500 } }),
  GMPYTH_G7level1: play(all => all.pythagoras, {
    tries: 'all',
    pause: { right: 1200, next: 500, end: 1000 },
  }),
} satisfies Plays;
