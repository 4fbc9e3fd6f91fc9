// The levels of the games on groups and arrays.
import type { LevelSetups } from '../../catalogue/rows';
import { levelsWith } from '../levelsWith';

const level = levelsWith(() => import('./activities'));

const NUMBERS = [2, 3, 4, 5, 6, 7, 8, 9];
/** Most games have no question with six nests. */
const NOT_SIX = [2, 3, 4, 5, 7, 8, 9];
const SMALL = { each: [1, 2, 3], times: [1, ...NOT_SIX] };
const MIDDLE = { each: [2, 3, 4, 5], times: NOT_SIX };
const LARGE = { each: [6, 7], times: NUMBERS };
const LARGEST = { each: [8, 9], times: NUMBERS };

/** Reports of these levels count every nest that was brought, and the seconds before the first one. */
const NESTS = { tries: { pieces: true, thinks: true } } as const;
const QUICK = { right: 1000, wrong: 1000, next: 0 };

export const levels = {
  unity11_1level1: level(all => all.plates('apples', 'there', 'the sum'), { pause: { right: 1000 } }),
  unity11_2level1: level(all => all.plates('picnic', 'by the child', 'the sum'), { pause: { right: 1000 } }),
  unity12_2level1: level(all => all.plates('eggs', 'by the child', 'every number'), { tries: { pieces: true } }),
  // The other small sums are kept for the second level.
  multiplication_NOMG_1_1level1: level(all => all.plates('picnic', 'there', 'the sum', 2), { rounds: 5, pause: QUICK }),
  multiplication_NOMG_1_1level2: level(all => all.plates('apples', 'by the child', 'the sum'), {
    speaks: 'anew',
    rounds: 4,
    pause: QUICK,
    replayAfter: 3000,
  }),

  unity12_1level1: level(all => all.eggs(SMALL, 'farm'), NESTS),
  unity12_3_1level1: level(all => all.eggs(MIDDLE, 'shops')),
  unity12_3_2level1: level(all => all.eggs(LARGE, 'orchard-rows'), NESTS),
  unity12_3_3level1: level(all => all.eggs(LARGEST, 'farm'), NESTS),
  multiplication_NOMG_2_1level1: level(all => all.eggs(MIDDLE, 'orchard-rows'), { replayAfter: 3000 }),
  multiplication_NOMG_3_1level1: level(all => all.eggs(SMALL, 'shops'), { ...NESTS, rounds: 4 }),
  multiplication_NOMG_3_1level2: level(all => all.plates('more eggs', 'by the child', 'every number'), {
    rounds: 4,
    pause: { right: 1000, next: 0 },
    staysOpen: true,
    replayAfter: 3000,
  }),
  multiplication_NOMG_4_2level1: level(all => all.eggs(LARGE, 'farm'), { ...NESTS, rounds: 3 }),
  multiplication_NOMG_4_2level2: level(all => all.eggs(LARGEST, 'shops'), { ...NESTS, rounds: 3 }),
  multiplication_NOMG_4_2level3: level(all => all.arrays('sunny-garden'), {
    rounds: 3,
    pause: QUICK,
    replayAfter: 3500,
  }),

  unity13_1level1: level(all => all.arrays('garden'), { tries: 'wrong' }),
  unity14_1level1: level(all => all.sides('garden', 'block', 'block', 'block', 'row', 'row', 'row')),
  unity14_2level1: level(all => all.sides('sunny-garden', 'row', 'column'), { pause: { next: 500 } }),
  multiplication_NOMG_5_3level1: level(all => all.sides('sunny-garden', 'block'), {
    rounds: 4,
    pause: { wrong: 2000, next: 0 },
  }),
  multiplication_NOMG_5_3level2: level(all => all.sides('garden', 'row'), {
    speaks: 'anew',
    rounds: 5,
    pause: { wrong: 2000, next: 500 },
    replayAfter: 3000,
  }),

  unity15_1level1: level(all => all.tanks('lake', 'rest last')),
  division_NODG_2_2level1: level(all => all.tanks('evening-lake', 'mixed'), {
    pause: { wrong: 2000, next: 0 },
    replayAfter: 3500,
  }),
} satisfies LevelSetups;
