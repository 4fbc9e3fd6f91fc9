// What the states on ratios play.
import type { Plays } from '../../catalogue/rows';
import { playing } from '../playing';

const play = playing(() => import('./activities'));

export const plays = {
  NSRP_01_G6level1: play(all => all.photoGame, { speaks: 'always', explainedBy: 'demonstration' }),
  // The full table stays for a while.
  NSRP_02_G6level1: play(all => all.ratioTable, { pause: { right: 5600, next: 500, end: 1000 } }),
  NSRP_03_G6level1: play(all => all.cake),
} satisfies Plays;
