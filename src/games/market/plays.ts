// What the states at the market play.
import type { Plays } from '../../catalogue/plays';

const all = () => import('./activities');

export const plays: Plays = {
  conversion: {
    activity: async () => (await all()).market,
    reports: 'once',
    tries: 'mistakes',
    pause: { end: 1000 },
  },
  NS_DIN_G8level1: { activity: async () => (await all()).proportion, tries: 'slips', pause: { end: 1000 } },
};
