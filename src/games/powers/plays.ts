// What the states on powers and rational numbers play.
import type { Plays } from '../../catalogue/rows';
import { playing } from '../playing';

const play = playing(() => import('./activities'), { tries: { fromStar: true } });

export const plays = {
  NS_RN_G8level1: play(all => all.rationalNumbers, { explainedBy: 'itself', pause: { next: 0, end: 1000 } }),
  NS_SQ_CUB_G8level1: play(all => all.squaresAndCubes, { speaks: 'always', pause: { next: 0, end: 0 } }),
} satisfies Plays;
