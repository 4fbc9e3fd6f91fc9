// The levels of the games on weight.
import type { LevelSetups } from '../../catalogue/rows';
import { levelsWith } from '../levelsWith';

const level = levelsWith(() => import('./activities'));

const WRONG = { tries: 'wrong' } as const;
/** The levels of challenges have three questions, and say their task once. */
const THREE = { rounds: 3, speaks: 'once' } as const;
/** There are no wands: the balance is all the help. */
const ALONE = { ...THREE, wands: 'none' } as const;
const LAST = { ...THREE, replayAfter: 3500 } as const;
const TEN = { rounds: 10 } as const;

export const levels = {
  grade3_1level1: level(all => all.seesaw, { ...WRONG, pause: { end: 1500 } }),
  grade3_2Alevel1: level(all => all.comparing('kitchen-wall'), WRONG),
  grade3_2Blevel1: level(all => all.weighing('fruit', all.withFruit, 'shops'), WRONG),
  grade3_2Clevel1: level(all => all.weighing('kilograms', all.withAlike, 'shops'), WRONG),
  grade3_2Dlevel1: level(all => all.weighing('kilograms', all.laidOut, 'farm', true), WRONG),
  grade3_3Alevel1: level(all => all.weighing('kilograms', all.withKilograms, 'orchard-rows'), WRONG),
  grade3_3B1level1: level(all => all.weighing('kilograms', all.withBeside, 'shed'), WRONG),
  grade3_3B2level1: level(all => all.weighing('grams', all.withGrams, 'shops'), WRONG),

  weight_MWG_1_1level1: level(all => all.comparing('post-wall'), { rounds: 9, replayAfter: 3500 }),
  weight_MWG_2_2level1: level(all => all.weighing('fruit', all.withFruit, 'harbour'), ALONE),
  weight_MWG_2_2level2: level(all => all.weighing('kilograms', all.withAlike, 'post'), ALONE),
  weight_MWG_2_2level3: level(all => all.weighing('kilograms', all.laidOut, 'museum', true), LAST),
  weight_MWG_3_2level1: level(all => all.weighing('kilograms', all.withKilograms, 'station'), ALONE),
  weight_MWG_3_2level2: level(all => all.weighing('kilograms', all.withBeside, 'workshop'), THREE),
  weight_MWG_3_2level3: level(all => all.weighing('steps', all.withSum, 'laboratory'), LAST),

  // Two early games ask ten questions in a fixed order.
  level1: level(all => all.weighing('kilograms', all.tenAlike, 'station'), TEN),
  level4: level(all => all.weighing('kilograms', all.tenWithKilograms, 'harbour'), TEN),
} satisfies LevelSetups;
