// What the states on number puzzles play.
import type { Plays } from '../../catalogue/plays';

const all = () => import('./activities');

export const plays: Plays = {
  // The finished picture stays for a while.
  longdivision4: { activity: async () => (await all()).sequence, tries: 'right', pause: { right: 3000 } },
  longdivision6: { activity: async () => (await all()).sides, tries: 'wrong', pause: { end: 500 } },
};
