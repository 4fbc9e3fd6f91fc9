// What the states on factors, multiples and primes play. Two states of three questions each are one game.
import type { Play } from '../../catalogue/game';
import type { Plays } from '../../catalogue/plays';
import type { AnyActivity } from '../activity';

type Activities = typeof import('./activities');

const play = (choose: (all: Activities) => AnyActivity, rounds?: number): Play => ({
  activity: async () => choose(await import('./activities')),
  rounds,
});

export const plays: Plays = {
  NS_FM_1_G6level1: play(all => all.oneLength, 3),
  NS_FM_2_G6level1: play(all => all.fourLengths, 3),
  // Its tries are the pieces, and its seconds go on to the last. The finished picture stays for a while.
  NS_FM_3_G6level1: {
    ...play(all => all.factorPuzzle),
    tries: 'pieces',
    thinks: false,
    pause: { right: 3000, next: 0, end: 50 },
  },
  NS_FM_4A_G6level1: play(all => all.oneTrain, 3),
  NS_FM_4B_G6level1: play(all => all.fourTrains, 3),
  NS_OE_1A_G6level1: play(all => all.oneParity, 3),
  NS_OE_1B_G6level1: play(all => all.fourParities, 3),
  NS_PRM_1_G6level1: play(all => all.prime),
  NS_HCF_1_G6level1: play(all => all.commonFactor),
  NS_LCM_1_G6level1: play(all => all.twoTrains),
};
