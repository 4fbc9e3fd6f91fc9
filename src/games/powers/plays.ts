// What the states on powers and rational numbers play.
import type { Play } from '../../catalogue/game';
import type { Plays } from '../../catalogue/plays';
import type { AnyActivity } from '../activity';

type Activities = typeof import('./activities');

const play = (choose: (all: Activities) => AnyActivity): Play => ({
  activity: async () => choose(await import('./activities')),
});

export const plays: Plays = {
  NS_RN_G8level1: { ...play(all => all.rationalNumbers), explainsItself: true },
  NS_SQ_CUB_G8level1: play(all => all.squaresAndCubes),
};
