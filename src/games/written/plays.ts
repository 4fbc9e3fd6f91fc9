// What the states on written methods play.
import type { Plays } from '../../catalogue/rows';
import { playing } from '../playing';

const play = playing(() => import('./activities'));

export const plays = {
  longdivision1: play(all => all.division, { tries: 'mistakes' }),
  longdivision5: play(all => all.multiplication, { tries: 'slips', pause: { end: 500 } }),
} satisfies Plays;
