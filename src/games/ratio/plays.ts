// What the states on ratios play.
import type { Plays } from '../../catalogue/plays';
import { playing } from '../playing';

const play = playing(() => import('./activities'));

export const plays: Plays = {
  NSRP_01_G6level1: play(all => all.photoGame),
  NSRP_02_G6level1: play(all => all.ratioTable),
  NSRP_03_G6level1: play(all => all.cake),
};
