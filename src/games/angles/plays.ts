// What the states on angles play.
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
  sg21_1_5level1: play(all => all.reading, { wrong: 1000, next: 1000 }),
  sg21_2_5level1: play(all => all.makingOnBothSides, { wrong: 1000, next: 1000 }),
  sg21_3_5level1: play(all => all.makingOnTheRight, { wrong: 1000, next: 1000 }),
  GMAN_01_G6level1: play(all => all.kinds, { right: 4000, wrong: 1000, end: 0 }),
  GMLA_01_G7level1: play(all => all.missing, { right: 1000, next: 0, end: 1500 }, 'checks'),
  // Each angle that is marked counts.
  GMLA_02_G7level1: play(all => all.together, { next: 500, end: 1000 }, 'building'),
};
