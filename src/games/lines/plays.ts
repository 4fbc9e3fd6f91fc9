// What the states on angles at crossing lines play.
import type { Plays } from '../../catalogue/plays';

const activities = () => import('./activities');

export const plays: Plays = {
  GMLA_03_G7level1: {
    activity: async () => (await activities()).oneSpot,
    tries: 'checks',
    pause: { right: 3000, next: 800, end: 0 },
  },
  GMLA_04_G7level1: { activity: async () => (await activities()).parallels, tries: 'checks' },
};
