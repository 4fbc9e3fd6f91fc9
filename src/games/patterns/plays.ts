// What the states on patterns and rules play.
import type { Plays } from '../../catalogue/plays';

export const plays: Plays = {
  ALP_01_G6level1: {
    activity: async () => (await import('./matchsticks')).matchsticks,
    tries: 'right',
    pause: { next: 0, end: 0 },
  },
  ALP_02_G6level1: { activity: async () => (await import('./table')).inputAndOutput, pause: { next: 500, end: 1000 } },
};
