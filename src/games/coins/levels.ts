// The levels of the games on the coin machine.
import type { LevelSetups } from '../../catalogue/rows';
import { levelsWith } from '../levelsWith';

const level = levelsWith(() => import('./activities'));

/** The next question comes soon after a right answer, or at once. */
const SOON = { pause: { right: 500 } } as const;
const AT_ONCE = { pause: { right: 500, next: 0 } } as const;
/** The eraser empties all boxes. */
const ERASES_ALL = { erases: 'all' } as const;
/** The number under which reports know the questions of these challenges. */
const READ = { number: '3.2_1' } as const;
/** The next heap comes half a second later. */
const CLEARED = { pause: { next: 500 } } as const;

export const levels = {
  // Place value: count the coins, show the number first, make tens of a heap, compare.
  unity3_1_1level1: level(all => all.reading('tens', 'coin-workshop'), SOON),
  unity3_1_2level1: level(all => all.reading('hundreds', 'coin-workshop'), SOON),
  unity3_2_1level1: level(all => all.showing('tens', 'coin-workshop')),
  unity3_2_2level1: level(all => all.showing('hundreds', 'coin-workshop'), { ...SOON, speaksOn: 'always' }),
  unity3_1_1alevel1: level(all => all.heaps('cartons', 'all', 'coin-workshop'), CLEARED),
  unity3_1_1blevel1: level(all => all.heaps('loose', 'all', 'harbour-sea'), CLEARED),
  unity4_2_3level1: level(all => all.comparing, { tries: { leastSeconds: 1 } }),

  placevalue_NSPVG_2_1level1: level(all => all.heaps('cartons', 'small', 'farm'), { ...CLEARED, rounds: 2 }),
  placevalue_NSPVG_2_1level2: level(all => all.heaps('loose', 'large', 'farm'), {
    ...CLEARED,
    rounds: 2,
    replayAfter: 3500,
  }),
  placevalue_NSPVG_4_2level1: level(all => all.reading('tens', 'coin-museum', 'ones'), { ...READ, rounds: 4 }),
  placevalue_NSPVG_4_2level2: level(all => all.showing('tens', 'coin-museum', 'ones'), {
    rounds: 4,
    replayAfter: 3500,
  }),
  placevalue_NSPVG_6_3level1: level(all => all.reading('hundreds', 'coin-museum', 'ones'), { ...READ, rounds: 4 }),
  placevalue_NSPVG_6_3level2: level(all => all.showing('hundreds', 'coin-museum', 'ones'), {
    rounds: 4,
    replayAfter: 3500,
  }),

  // Adding, without and with ten coins to carry.
  unity7_1_1level1: level(all => all.adding('ones', 'coin-toyshop')),
  unity7_1_2level1: level(all => all.adding('tens', 'coin-toyshop', { waits: 'erased' })),
  unity7_1_3level1: level(all => all.adding('hundreds', 'coin-toyshop')),
  unity7_2_1level1: level(all => all.overTen('coin-toyshop')),
  unity7_2_2level1: level(all => all.adding('tensCarried', 'coin-toyshop')),
  unity7_2_3level1: level(all => all.adding('hundredsCarried', 'coin-toyshop')),

  addition_NOAG_2_1level1: level(all => all.adding('ones', 'station'), { rounds: 4 }),
  addition_NOAG_2_1level2: level(all => all.overTen('station'), { rounds: 5, replayAfter: 3500 }),
  addition_NOAG_3_2level1: level(all => all.adding('tens', 'station'), { rounds: 4 }),
  addition_NOAG_3_2level2: level(all => all.adding('tensCarried', 'station'), { rounds: 5, replayAfter: 3500 }),
  addition_NOAG_4_3level1: level(all => all.adding('hundreds', 'station'), { rounds: 3 }),
  addition_NOAG_4_3level2: level(all => all.adding('hundredsCarried', 'station'), { rounds: 4, replayAfter: 3500 }),

  // Taking away, without and with a coin to change.
  unity10_1_1level1: level(all => all.takingAway('teens', 'coin-sweets'), SOON),
  unity10_1_2level1: level(all => all.takingAway('tens', 'coin-sweets', ERASES_ALL)),
  unity10_1_3level1: level(all => all.takingAway('hundreds', 'coin-sweets', { called: true })),
  unity10_2_1level1: level(all => all.takingAway('twenty', 'coin-sweets', ERASES_ALL)),
  unity10_2_2level1: level(all => all.takingAway('tensChanged', 'coin-sweets', ERASES_ALL)),
  unity10_2_3level1: level(all => all.takingAway('hundredsChanged', 'coin-sweets')),

  subtraction_NOAG_2_1level1: level(all => all.takingAway('teens', 'coin-post'), {
    ...AT_ONCE,
    rounds: 4,
    staysOpen: 'anew',
  }),
  subtraction_NOAG_2_1level2: level(all => all.takingAway('twenty', 'coin-post'), {
    ...AT_ONCE,
    rounds: 5,
    replayAfter: 2000,
  }),
  subtraction_NOAG_3_2level1: level(all => all.takingAway('tens', 'coin-post'), {
    ...AT_ONCE,
    rounds: 4,
    staysOpen: 'anew',
  }),
  subtraction_NOAG_3_2level2: level(all => all.takingAway('tensChanged', 'coin-post'), {
    ...AT_ONCE,
    rounds: 5,
    replayAfter: 2000,
  }),
  subtraction_NOAG_4_3level1: level(all => all.takingAway('hundreds', 'coin-post'), {
    ...AT_ONCE,
    rounds: 3,
    staysOpen: 'anew',
  }),
  subtraction_NOAG_4_3level2: level(all => all.takingAway('hundredsChanged', 'coin-post'), {
    ...AT_ONCE,
    rounds: 4,
    replayAfter: 2000,
  }),

  // Sharing, without and with something left over.
  unity17_2level1: level(all => all.sharing('even', 'workshop')),
  unity17_3level1: level(all => all.sharing('rest', 'workshop')),
  division_NODG_4_2level1: level(all => all.sharing('even', 'kitchen'), { rounds: 3 }),
  division_NODG_4_2level2: level(all => all.sharing('rest', 'kitchen'), { rounds: 4 }),

  NSD_5A_G6level1: level(all => all.addingDecimals, { pause: { end: 1000 } }),
  NSD_5B_G6level1: level(all => all.takingDecimals, { pause: { end: 1000 } }),
} satisfies LevelSetups;
