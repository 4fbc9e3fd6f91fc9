// The levels of the counting and sequence games.
import type { LevelSetups } from '../../catalogue/rows';
import { levelsWith } from '../levelsWith';

const activities = () => import('./activities');
const level = levelsWith(activities);
/** These levels say their task only once. */
const sequence = levelsWith(activities, { speaks: 'once' });

/** Reports of these levels count the numbers that the child picked up. */
const PIECES = { tries: { answer: [0, 0], pieces: true, thinks: true } } as const;
/** The child can try again at once. */
const AT_ONCE = { pause: { wrong: 0 } } as const;
/** After a wrong answer the traveller in front is sad for a while. The clock stands still meanwhile. */
const SAD = { pause: { wrong: 1500 }, tries: { standsStill: 1500 } } as const;
const LONG = { wrong: 2000, next: 0 };
const SHORT = { right: 1000, wrong: 500, next: 0 };

export const levels = {
  unity1_1level1: level(all => all.groups('voice', 'ice-cream'), AT_ONCE),
  unity1_2level1: level(all => all.mangoes('voice')),
  unity1_3level1: level(all => all.fish, AT_ONCE),
  unity1_4level1: level(all => all.groups('card', 'flower'), AT_ONCE),
  unity1_5level1: level(all => all.mangoes('card'), { speaks: 'anew' }),
  unity1_6level1: level(all => all.bubbles, AT_ONCE),
  unity1_7level1: level(all => all.tracing, { pause: { wrong: 1000 } }),

  number_NSNG_1_1level1: level(all => all.groups('voice', 'ice-cream', 'flower', 'ball'), {
    rounds: 4,
    pause: { wrong: 2200, next: 0 },
  }),
  number_NSNG_1_1level2: level(all => all.mangoes('voice'), {
    rounds: 4,
    wands: 'fresh',
    pause: { right: 2500, next: 0 },
    replayAfter: 3000,
  }),
  number_NSNG_2_1level1: level(all => all.fish, { rounds: 4, pause: { wrong: 2200, next: 0 } }),
  number_NSNG_2_1level2: level(all => all.mangoes('card'), {
    speaks: 'anew',
    rounds: 4,
    pause: { right: 2500, next: 0 },
    replayAfter: 3500,
  }),

  // Grade 1: caterpillars, and their twins on the lake.
  unity2_1_1level1: level(all => all.choice(1, 'garden'), SAD),
  unity2_2_1level1: level(all => all.gaps(1, 'row', 'garden'), PIECES),
  unity2_3_1level1: level(all => all.gaps(1, 'three', 'garden'), PIECES),
  unity2_4_1level1: level(all => all.gaps(1, 'two', 'garden'), PIECES),
  unity2_5_1level1: level(all => all.gaps(1, 'one', 'garden'), PIECES),
  unity2_6_1level1: level(all => all.street(1, 'on'), AT_ONCE),
  // This game has no button to a next one.
  unity2_1_1alevel1: level(all => all.choice(1, 'lake'), { ...SAD, leadsTo: false }),
  unity2_2_1alevel1: level(all => all.gaps(1, 'row', 'lake'), PIECES),
  unity2_3_1alevel1: level(all => all.gaps(1, 'three', 'lake'), PIECES),
  unity2_4_1alevel1: level(all => all.gaps(1, 'two', 'lake'), PIECES),
  unity2_5_1alevel1: level(all => all.gaps(1, 'one', 'lake'), PIECES),

  // Grade 2: elephants.
  unity2_1_2level1: level(all => all.choice(2, 'savanna'), SAD),
  unity2_2_2level1: level(all => all.gaps(2, 'row', 'savanna'), PIECES),
  unity2_3_2level1: level(all => all.gaps(2, 'four', 'savanna'), PIECES),
  unity2_4_2level1: level(all => all.gaps(2, 'two', 'savanna'), PIECES),
  unity2_5_2level1: level(all => all.gaps(2, 'one', 'savanna'), PIECES),
  unity2_6_2level1: level(all => all.street(2, 'on'), AT_ONCE),
  unity2_1_2alevel1: level(all => all.choice(2, 'lake'), {
    ...SAD,
    tries: { ...SAD.tries, answer: [0, 1], restarts: 'answer' },
  }),
  unity2_2_2alevel1: level(all => all.gaps(2, 'row', 'lake'), PIECES),
  unity2_3_2alevel1: level(all => all.gaps(2, 'threeAgain', 'lake'), PIECES),
  unity2_4_2alevel1: level(all => all.gaps(2, 'two', 'lake'), PIECES),
  unity2_5_2alevel1: level(all => all.gaps(2, 'one', 'lake'), PIECES),

  // Grade 3: rockets.
  unity2_1_3level1: level(all => all.choice(3, 'space'), SAD),
  unity2_2_3level1: level(all => all.gaps(3, 'row', 'space'), PIECES),
  unity2_3_3level1: level(all => all.gaps(3, 'five', 'space'), PIECES),
  unity2_4_3level1: level(all => all.gaps(3, 'two', 'space'), PIECES),
  unity2_5_3level1: level(all => all.gaps(3, 'one', 'space'), PIECES),
  unity2_6_3level1: level(all => all.street(3, 'on'), AT_ONCE),
  unity2_7_3level1: level(all => all.inOrder('space'), PIECES),
  unity2_1_3alevel1: level(all => all.choice(3, 'lake'), SAD),
  unity2_2_3alevel1: level(all => all.gaps(3, 'row', 'lake'), PIECES),
  unity2_3_3alevel1: level(all => all.gaps(3, 'five', 'lake'), PIECES),
  unity2_4_3alevel1: level(all => all.gaps(3, 'two', 'lake'), PIECES),
  unity2_5_3alevel1: level(all => all.gaps(3, 'one', 'lake'), PIECES),
  unity2_7_3alevel1: level(all => all.inOrder('lake'), PIECES),

  // Challenges: choose a number, put four in order, find several; find two, find one, bring parcels to a dark street.
  sequence_NSSG_1_1level1: sequence(all => all.choice(1, 'garden', 'lake'), { rounds: 2, pause: LONG }),
  sequence_NSSG_1_1level2: sequence(all => all.gaps(1, 'row', 'garden', 'lake'), { rounds: 4 }),
  sequence_NSSG_1_1level3: sequence(all => all.gaps(1, 'three', 'garden', 'lake'), {
    rounds: 3,
    replayAfter: 3000,
  }),
  sequence_NSSG_2_1level1: sequence(all => all.gaps(1, 'two', 'garden', 'lake'), { rounds: 3 }),
  sequence_NSSG_2_1level2: sequence(all => all.gaps(1, 'one', 'garden', 'lake'), { rounds: 3 }),
  sequence_NSSG_2_1level3: sequence(all => all.street(1, 'off'), { rounds: 3, replayAfter: 3500 }),
  sequence_NSSG_3_2level1: sequence(all => all.choice(2, 'savanna', 'lake'), { rounds: 2, pause: SHORT }),
  sequence_NSSG_3_2level2: sequence(all => all.gaps(2, 'row', 'savanna', 'lake'), { rounds: 4 }),
  sequence_NSSG_3_2level3: sequence(all => all.gaps(2, ['four', 'three'], 'savanna', 'lake'), {
    rounds: 3,
    replayAfter: 3500,
  }),
  sequence_NSSG_4_2level1: sequence(all => all.gaps(2, 'two', 'savanna', 'lake'), { rounds: 3 }),
  sequence_NSSG_4_2level2: sequence(all => all.gaps(2, 'one', 'savanna', 'lake'), { rounds: 3 }),
  sequence_NSSG_4_2level3: sequence(all => all.street(2, 'off'), {
    rounds: 3,
    pause: { wrong: 1000 },
    replayAfter: 3200,
  }),
  sequence_NSSG_5_3level1: sequence(all => all.choice(3, 'space', 'lake'), { rounds: 2, pause: LONG }),
  sequence_NSSG_5_3level2: sequence(all => all.gaps(3, 'row', 'space', 'lake'), { rounds: 4 }),
  sequence_NSSG_5_3level3: sequence(all => all.gaps(3, 'five', 'space', 'lake'), {
    rounds: 3,
    replayAfter: 3000,
  }),
  sequence_NSSG_6_3level1: sequence(all => all.gaps(3, 'two', 'space', 'lake'), { rounds: 3 }),
  sequence_NSSG_6_3level2: sequence(all => all.gaps(3, 'one', 'space', 'lake'), { rounds: 3 }),
  sequence_NSSG_6_3level3: sequence(all => all.street(3, 'off'), {
    rounds: 3,
    pause: { wrong: 1000 },
    replayAfter: 3000,
  }),
} satisfies LevelSetups;
