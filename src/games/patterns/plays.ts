// What the states on patterns and rules play.
import type { Plays } from '../../catalogue/rows';
import { playing } from '../playing';

const matches = playing(() => import('./matchsticks'));
const table = playing(() => import('./table'));

export const plays = {
  ALP_01_G6level1: matches(all => all.matchsticks, { tries: 'right', pause: { next: 0, end: 0 } }),
  ALP_02_G6level1: table(all => all.inputAndOutput, { pause: { next: 500, end: 1000 } }),
} satisfies Plays;
