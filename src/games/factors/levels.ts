// The states of the games on factors, multiples and primes, and their activities. Two states of three questions each are one
// game.
import type { LevelSetups } from '../../catalogue/rows';
import { levelsWith } from '../levelsWith';

const level = levelsWith(() => import('./activities'));

export const levels = {
  NS_FM_1_G6level1: level(all => all.oneLength, { rounds: 3 }),
  NS_FM_2_G6level1: level(all => all.fourLengths, { speaks: 'once', rounds: 3, pause: { next: 2000, end: 0 } }),
  // The finished picture stays for a while.
  NS_FM_3_G6level1: level(all => all.factorPuzzle, {
    tries: { answer: [0, 0], pieces: true },
    pause: { right: 3000, next: 0, end: 50 },
  }),
  NS_FM_4A_G6level1: level(all => all.oneTrain, { rounds: 3, explainedBy: 'demonstration' }),
  NS_FM_4B_G6level1: level(all => all.fourTrains, {
    rounds: 3,
    explainedBy: 'demonstration',
    pause: { wrong: 1000 },
  }),
  NS_OE_1A_G6level1: level(all => all.oneParity, { rounds: 3, tries: { fromStar: true }, pause: { end: 1000 } }),
  NS_OE_1B_G6level1: level(all => all.fourParities, { rounds: 3, explainedBy: 'demonstration' }),
  NS_PRM_1_G6level1: level(all => all.prime, { speaks: 'once', explainedBy: 'demonstration' }),
  NS_HCF_1_G6level1: level(all => all.commonFactor, { explainedBy: 'demonstration', tries: { firstScene: 2 } }),
  NS_LCM_1_G6level1: level(all => all.twoTrains),
} satisfies LevelSetups;
