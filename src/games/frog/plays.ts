// What the states on the frog on the snake play.
import type { Plays } from '../../catalogue/rows';
import { playing } from '../playing';

/** The frog shakes its head for a while before it goes back. */
const play = playing(() => import('./activities'), { pause: { wrong: 1500, end: 2000 } });

export const plays = {
  NS_INT_5H_G6level1: play(all => all.landing, { tries: { firstScene: 2, countsDemonstration: true } }),
  NS_INT_6H_G6level1: play(all => all.comparing, { speaks: 'always', tries: { countsDemonstration: true } }),
  NS_INT_13H_G6level1: play(all => all.turning),
  NS_INT_14H_G6level1: play(all => all.jumping),
} satisfies Plays;
