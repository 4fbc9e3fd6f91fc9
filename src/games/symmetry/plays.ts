// What the states on symmetry and reflection play.
import type { Plays } from '../../catalogue/rows';
import { playing } from '../playing';

const play = playing(() => import('./activities'));

export const plays = {
  // Grades 4 and 5.
  sg20_1_4level1: play(all => all.reflections, { tries: 'wrong', pause: { next: 1000 } }),
  sg20_2_4level1: play(all => all.halfFigure, { points: 'always' }),
  sg22_1_5level1: play(all => all.turningSteps, { pause: { next: 500 } }),
  sg23_1_5level1: play(all => all.same, { pause: { next: 1000 } }),

  // Grade 6.
  GMR_01_G6level1: play(all => all.reflections, {
    speaks: 'always',
    explainedBy: 'demonstration',
    tries: 'wrong',
    pause: { end: 1500 },
  }),
  GMS_01_G6level1: play(all => all.quarterFigure, { points: 'always' }),
  GMS_02_G6level1: play(all => all.folding),
  GMS_03_G6level1: play(all => all.sameAndHowOften, { explainedBy: 'bulb', pause: { end: 0 } }),
} satisfies Plays;
