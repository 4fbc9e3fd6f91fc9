// What the states on maps play.
import type { Plays } from '../../catalogue/plays';

export const plays: Plays = {
  GMSS_02_G8level1: {
    activity: async () => (await import('./reading')).reading,
    tries: 'slips',
    pause: { next: 0, end: 1000 },
  },
};
