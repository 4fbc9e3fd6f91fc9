// What the states on maps play.
import type { Plays } from '../../catalogue/rows';
import { playing } from '../playing';

const play = playing(() => import('./reading'));

export const plays = {
  GMSS_02_G8level1: play(all => all.reading, {
    explainedBy: 'bulb',
    speaks: 'always',
    tries: { step: [1, 0] },
    pause: { right: 0, next: 0, end: 1000 },
  }),
} satisfies Plays;
