// What the states on written methods play.
import type { Plays } from '../../catalogue/rows';
import { playing } from '../playing';

const play = playing(() => import('./activities'));

export const plays = {
  longdivision1: play(all => all.division, { tries: { answer: [1, 0], step: [1, 0] }, pause: { right: 500 } }),
  longdivision5: play(all => all.multiplication, { tries: { step: [1, 0] }, pause: { end: 500 } }),
} satisfies Plays;
