// What the states on perimeter and area play.
import type { Plays } from '../../catalogue/rows';
import { playing } from '../playing';

const play = playing(() => import('./activities'));

export const plays = {
  sg24_1_4level1: play(all => all.roundFigures),
  sg24_2_4level1: play(all => all.insideFigures, { pause: { right: 2500 } }),
  GMPAR_01_G6level1: play(all => all.formulas, { explainedBy: 'demonstration', pause: { next: 500, end: 1000 } }),
} satisfies Plays;
