// What the states on number puzzles play.
import type { Plays } from '../../catalogue/rows';
import { playing } from '../playing';

const play = playing(() => import('./activities'));

export const plays = {
  // The finished picture stays for a while.
  longdivision4: play(all => all.sequence, { tries: 'right', pause: { right: 3000 } }),
  longdivision6: play(all => all.sides, { tries: 'wrong', pause: { end: 500 } }),
} satisfies Plays;
