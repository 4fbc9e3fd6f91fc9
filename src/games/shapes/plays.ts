// What the states on shapes and everyday things play.
import type { Play } from '../../catalogue/game';
import type { Plays } from '../../catalogue/plays';
import type { AnyActivity } from '../activity';

type Activities = typeof import('./activities');

/** The code behind a game is fetched when its state opens. */
const play = (choose: (all: Activities) => AnyActivity, more: Omit<Play, 'activity'> = {}): Play => ({
  activity: async () => choose(await import('./activities')),
  ...more,
});

export const plays: Plays = {
  // Everyday things.
  sg1_1_1level1: play(all => all.whichThing, { pause: { right: 1600, next: 700 } }),
  sg4_1_1level1: play(all => all.whichSolid, { pause: { right: 3000 } }),
  sg4_2_1level1: play(all => all.everydayThings, { pause: { right: 3500 } }),
  // Here the pause begins when the thing has left the ramp.
  sg2_1_1level1: play(all => all.everydayRides, { pause: { right: 300, end: 300 } }),
  sg2_2_1level1: play(all => all.drumRides, { pause: { right: 0 } }),
};
