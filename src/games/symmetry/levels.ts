// The levels of the games on symmetry and reflection.
import type { LevelSetups } from '../../catalogue/rows';
import { levelsWith } from '../levelsWith';

const level = levelsWith(() => import('./activities'));

export const levels = {
  // Grades 4 and 5.
  sg20_1_4level1: level(all => all.reflections, { tries: 'wrong', pause: { next: 1000 } }),
  sg20_2_4level1: level(all => all.halfFigure, { points: 'always' }),
  sg22_1_5level1: level(all => all.turningSteps, { pause: { next: 500 } }),
  sg23_1_5level1: level(all => all.same, { pause: { next: 1000 } }),

  // Grade 6.
  GMR_01_G6level1: level(all => all.reflections, {
    speaks: 'always',
    explainedBy: 'demonstration',
    tries: 'wrong',
    pause: { end: 1500 },
  }),
  GMS_01_G6level1: level(all => all.quarterFigure, { points: 'always' }),
  GMS_02_G6level1: level(all => all.folding),
  GMS_03_G6level1: level(all => all.sameAndHowOften, { explainedBy: 'bulb', pause: { end: 0 } }),
} satisfies LevelSetups;
