// What the states on maps play.
import type { Plays } from '../../catalogue/plays';
import { playing } from '../playing';

const play = playing(() => import('./reading'));

export const plays: Plays = {
  GMSS_02_G8level1: play(all => all.reading, { tries: 'slips', pause: { next: 0, end: 1000 } }),
};
