// What the states on ratios play.
import type { Play } from '../../catalogue/game';
import type { Plays } from '../../catalogue/plays';
import type { AnyActivity } from '../activity';

type Activities = typeof import('./activities');

const play = (choose: (all: Activities) => AnyActivity): Play => ({
  activity: async () => choose(await import('./activities')),
});

export const plays: Plays = {
  NSRP_01_G6level1: play(all => all.photoGame),
  NSRP_02_G6level1: play(all => all.ratioTable),
  NSRP_03_G6level1: play(all => all.cake),
};
