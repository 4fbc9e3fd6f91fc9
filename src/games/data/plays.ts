// What the states on data handling play.
import type { Plays } from '../../catalogue/rows';
import { playing } from '../playing';

const play = playing(() => import('./activities'));

export const plays = {
  longdivision2: play(all => all.toyGraph),
  longdivision3: play(all => all.tallyGraph, { tries: 'wrong', pause: { right: 500, next: 2000, end: 2000 } }),
} satisfies Plays;
