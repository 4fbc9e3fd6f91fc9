// The states of the games on fractions with rods, and their activities.
import type { LevelSetups } from '../../catalogue/rows';
import { levelsWith } from '../levelsWith';

const level = levelsWith(() => import('./activities'), { speaks: 'once', tries: { fromStar: true } });
/** In divisions the hand always shows how the second fraction is turned over. A wrong answer doesn't count as a try. */
const DIVIDING = { points: ['rods/turnRods'], tries: { answer: [0, 1], fromStar: true } } as const;

export const levels = {
  NSF_CUIS_G7level1: level(all => all.wholeNumber, { pause: { right: 500, next: 0 } }),
  NSF_ADSB_G7level1: level(all => all.likeSums),
  NSF_UNLAD_G7level1: level(all => all.addRods),
  NSF_UNLSB_G7level1: level(all => all.takeRods),
  NSF_MLP_01_G7level1: level(all => all.partOfRods),
  NSF_MLP_02_G7level1: level(all => all.partsOfRods),
  NSF_MLP_03_G7level1: level(all => all.timesRods),
  NSF_DFW_G7level1: level(all => all.divideByWhole, DIVIDING),
  NSF_DWF_G7level1: level(all => all.divideWhole, DIVIDING),
  NSF_DFF_G7level1: level(all => all.divideRods, DIVIDING),
} satisfies LevelSetups;
