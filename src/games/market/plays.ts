// What the states at the market play.
import type { Plays } from '../../catalogue/rows';
import { playing } from '../playing';

const play = playing(() => import('./activities'));

export const plays = {
  conversion: play(all => all.market, {
    reports: 'once',
    tries: { answer: [1, 0], step: [1, 0] },
    pause: { end: 1000 },
  }),
  NS_DIN_G8level1: play(all => all.proportion, {
    tries: { step: [1, 0] },
    pause: { end: 1000 },
    explainedBy: 'demonstration',
  }),
} satisfies Plays;
