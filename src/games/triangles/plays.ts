// What the states on triangles play.
import type { Play } from '../../catalogue/game';
import type { Plays } from '../../catalogue/plays';
import type { AnyActivity } from '../activity';

type Activities = typeof import('./activities');

/** The code behind a game is fetched when its state opens. */
const play = (choose: (all: Activities) => AnyActivity, pause: Play['pause'], tries?: Play['tries']): Play => ({
  activity: async () => choose(await import('./activities')),
  pause,
  tries,
});

export const plays: Plays = {
  GMLA_05_G7level1: play(all => all.thirdAngle, { right: 4000, next: 800, end: 0 }),
  GMLA_06_G7level1: play(all => all.slices, { next: 800, end: 0 }, 'wrong'),
  GMLA_07_G7level1: play(all => all.inequality, { right: 1500, next: 0 }, 'mistakes'),
};
