// The states of the games on angles and their activities.
import type { LevelSetups } from '../../catalogue/rows';
import { levelsWith } from '../levelsWith';

const level = levelsWith(() => import('./activities'));

const SHEET = { pause: { wrong: 1000, next: 1000 } };

export const levels = {
  sg21_1_5level1: level(all => all.reading, SHEET),
  sg21_2_5level1: level(all => all.makingOnBothSides, SHEET),
  sg21_3_5level1: level(all => all.makingOnTheRight, SHEET),
  GMAN_01_G6level1: level(all => all.kinds, {
    speaks: 'always',
    explainedBy: 'demonstration',
    pause: { right: 4000, wrong: 1000, end: 0 },
  }),
  GMLA_01_G7level1: level(all => all.missing, {
    speaks: 'first',
    tries: { step: [1, 1] },
    pause: { right: 1000, next: 0, end: 1500 },
  }),
  // Each angle that the child marks counts as a try.
  GMLA_02_G7level1: level(all => all.together, {
    explainedBy: 'bulb',
    tries: { answer: [0, 0], step: [1, 1] },
    pause: { next: 500, end: 1000 },
  }),
} satisfies LevelSetups;
