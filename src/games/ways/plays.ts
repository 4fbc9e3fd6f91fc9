// What the states on ways on a board play.
import type { Plays } from '../../catalogue/plays';

export const plays: Plays = {
  // A wrong end leads back to the start and is no try.
  sg15_1_3level1: {
    activity: async () => (await import('./walk')).walk,
    tries: 'right',
    pause: { right: 1000, end: 1000 },
  },
  sg15_2_3level1: { activity: async () => (await import('./robot')).robot, pause: { right: 2000, next: 1000 } },
};
