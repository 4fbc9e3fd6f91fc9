// What the states on written methods play.
import type { Plays } from '../../catalogue/plays';

const all = () => import('./activities');

export const plays: Plays = {
  longdivision1: { activity: async () => (await all()).division, tries: 'mistakes' },
  longdivision5: { activity: async () => (await all()).multiplication, tries: 'slips', pause: { end: 500 } },
};
