// What the states on data handling play.
import type { Plays } from '../../catalogue/plays';

const all = () => import('./activities');

export const plays: Plays = {
  longdivision2: { activity: async () => (await all()).toyGraph },
  longdivision3: {
    activity: async () => (await all()).tallyGraph,
    tries: 'wrong',
    pause: { right: 500, next: 2000, end: 2000 },
  },
};
