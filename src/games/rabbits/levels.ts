// The levels of the games with hungry rabbits.
import type { LevelSetups } from '../../catalogue/rows';
import { levelsWith } from '../levelsWith';

const level = levelsWith(() => import('./activities'));

/** The most carrots that grow, so that all numbers have one digit. */
const ONE_DIGIT = 9;

/** The child can try again at once. */
const QUICK = { pause: { right: 500, wrong: 0 }, tries: 'wrong' } as const;

export const levels = {
  unity5_1level1: level(all => all.sums('plus', 'meadow'), {
    ...QUICK,
    pause: { right: 700, wrong: 0 },
    leadsTo: 'unity7_1_1level1',
  }),
  unity6_1level1: level(all => all.sums('more', 'farm'), QUICK),
  unity8_1level1: level(all => all.sums('minus', 'greenhouse'), QUICK),
  addition_NOAG_1_1level1: level(all => all.sums('plus', 'orchard-rows'), { rounds: 4 }),
  addition_NOAG_1_1level2: level(all => all.sums('more', 'shed'), { rounds: 5 }),
  subtraction_NOAG_1_1level1: level(all => all.sums('minus', 'jungle', 2), {
    speaks: 'once',
    rounds: 5,
    pause: { right: 500, next: 0 },
    replayAfter: 2000,
  }),

  unity16_1level1: level(all => all.sharing('whole', 'farm')),
  unity16_2level1: level(all => all.sharing('rest', 'orchard-rows')),
  unity16_3level1: level(all => all.dealing('greenhouse')),
  division_NODG_1_2level1: level(all => all.sharing('whole', 'meadow', ONE_DIGIT), { rounds: 4 }),
  division_NODG_1_2level2: level(all => all.sharing('rest', 'jungle', ONE_DIGIT), { rounds: 5, replayAfter: 3500 }),
  division_NODG_3_2level1: level(all => all.dealing('shed'), { replayAfter: 3500 }),
} satisfies LevelSetups;
