// What the states on terms and expressions play.
import type { Plays } from '../../catalogue/plays';

export const plays: Plays = {
  AL_MEM_G6level1: {
    activity: async () => (await import('./memory')).memory,
    rounds: 4,
    pause: { right: 0, next: 0, end: 1000 },
  },
  AL_MAZE_G6level1: { activity: async () => (await import('./maze')).maze },

  AL_SORT1_G7level1: { activity: async () => (await import('./cannons')).cannons, pause: { right: 800, next: 0 } },
  AL_SORT2_G7level1: { activity: async () => (await import('./baskets')).baskets, pause: { right: 800, next: 0 } },

  AL_TAR_G7level1: {
    activity: async () => (await import('./triangles')).triangles,
    rounds: 12,
    starRow: 6,
    pause: { right: 1300, next: 0, end: 1000 },
  },
};
