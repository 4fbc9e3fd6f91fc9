// What the states on angles at crossing lines play.
import type { Plays } from '../../catalogue/rows';
import { playing } from '../playing';

const play = playing(() => import('./activities'), { tries: { step: [1, 1] } });

export const plays = {
  GMLA_03_G7level1: play(all => all.oneSpot, { pause: { right: 3000, next: 800, end: 0 } }),
  GMLA_04_G7level1: play(all => all.parallels, { explainedBy: 'bulb' }),
} satisfies Plays;
