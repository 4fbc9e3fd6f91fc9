// What the states on counting and number sequences play.
import type { Plays } from '../../catalogue/rows';
import { playing } from '../playing';

const play = playing(() => import('./activities'));

/** Here a report counts the numbers that were taken up. */
const PIECES = { tries: { answer: [0, 0], pieces: true, thinks: true } } as const;
/** The child may try again at once. */
const AT_ONCE = { pause: { wrong: 0 } } as const;
/** The caterpillar is sad for a while. */
const SAD = { pause: { wrong: 1500 } } as const;
const LONG = { wrong: 2000, next: 0 };
const SHORT = { right: 1000, wrong: 500, next: 0 };

export const plays = {
  unity1_1level1: play(all => all.groups('voice', 'ice-cream'), AT_ONCE),
  unity1_2level1: play(all => all.mangoes('voice')),
  unity1_3level1: play(all => all.fish, AT_ONCE),
  unity1_4level1: play(all => all.groups('card', 'flower'), AT_ONCE),
  unity1_5level1: play(all => all.mangoes('card'), { speaks: 'anew' }),
  unity1_6level1: play(all => all.bubbles, AT_ONCE),
  unity1_7level1: play(all => all.tracing, { pause: { wrong: 1000 } }),

  number_NSNG_1_1level1: play(all => all.groups('voice', 'ice-cream', 'flower', 'ball'), {
    rounds: 4,
    pause: { wrong: 2200, next: 0 },
  }),
  number_NSNG_1_1level2: play(all => all.mangoes('voice'), {
    rounds: 4,
    wands: 'fresh',
    pause: { right: 2500, next: 0 },
    replayAfter: 3000,
  }),
  number_NSNG_2_1level1: play(all => all.fish, { rounds: 4, pause: { wrong: 2200, next: 0 } }),
  number_NSNG_2_1level2: play(all => all.mangoes('card'), {
    speaks: 'anew',
    rounds: 4,
    pause: { right: 2500, next: 0 },
    replayAfter: 3500,
  }),

  // Grade 1, by day and in the evening.
  unity2_1_1level1: play(all => all.choice(1, 'day'), SAD),
  unity2_2_1level1: play(all => all.gaps(1, 'row', 'day'), PIECES),
  unity2_3_1level1: play(all => all.gaps(1, 'three', 'day'), PIECES),
  unity2_4_1level1: play(all => all.gaps(1, 'two', 'day'), PIECES),
  unity2_5_1level1: play(all => all.gaps(1, 'one', 'day'), PIECES),
  unity2_6_1level1: play(all => all.street(1, 'on'), AT_ONCE),
  unity2_1_1alevel1: play(all => all.choice(1, 'evening'), SAD),
  unity2_2_1alevel1: play(all => all.gaps(1, 'row', 'evening'), PIECES),
  unity2_3_1alevel1: play(all => all.gaps(1, 'three', 'evening'), PIECES),
  unity2_4_1alevel1: play(all => all.gaps(1, 'two', 'evening'), PIECES),
  unity2_5_1alevel1: play(all => all.gaps(1, 'one', 'evening'), PIECES),

  // Grade 2.
  unity2_1_2level1: play(all => all.choice(2, 'day'), SAD),
  unity2_2_2level1: play(all => all.gaps(2, 'row', 'day'), PIECES),
  unity2_3_2level1: play(all => all.gaps(2, 'four', 'day'), PIECES),
  unity2_4_2level1: play(all => all.gaps(2, 'two', 'day'), PIECES),
  unity2_5_2level1: play(all => all.gaps(2, 'one', 'day'), PIECES),
  unity2_6_2level1: play(all => all.street(2, 'on'), AT_ONCE),
  unity2_1_2alevel1: play(all => all.choice(2, 'evening'), SAD),
  unity2_2_2alevel1: play(all => all.gaps(2, 'row', 'evening'), PIECES),
  unity2_3_2alevel1: play(all => all.gaps(2, 'three', 'evening'), PIECES),
  unity2_4_2alevel1: play(all => all.gaps(2, 'two', 'evening'), PIECES),
  unity2_5_2alevel1: play(all => all.gaps(2, 'one', 'evening'), PIECES),

  // Grade 3.
  unity2_1_3level1: play(all => all.choice(3, 'day'), SAD),
  unity2_2_3level1: play(all => all.gaps(3, 'row', 'day'), PIECES),
  unity2_3_3level1: play(all => all.gaps(3, 'five', 'day'), PIECES),
  unity2_4_3level1: play(all => all.gaps(3, 'two', 'day'), PIECES),
  unity2_5_3level1: play(all => all.gaps(3, 'one', 'day'), PIECES),
  unity2_6_3level1: play(all => all.street(3, 'on'), AT_ONCE),
  unity2_7_3level1: play(all => all.inOrder('day'), PIECES),
  unity2_1_3alevel1: play(all => all.choice(3, 'evening'), SAD),
  unity2_2_3alevel1: play(all => all.gaps(3, 'row', 'evening'), PIECES),
  unity2_3_3alevel1: play(all => all.gaps(3, 'five', 'evening'), PIECES),
  unity2_4_3alevel1: play(all => all.gaps(3, 'two', 'evening'), PIECES),
  unity2_5_3alevel1: play(all => all.gaps(3, 'one', 'evening'), PIECES),
  unity2_7_3alevel1: play(all => all.inOrder('evening'), PIECES),

  // Challenges: choose a number, put four in order, find several; find two, find one, bring parcels to a dark street.
  sequence_NSSG_1_1level1: play(all => all.choice(1, 'day', 'evening'), { rounds: 2, pause: LONG }),
  sequence_NSSG_1_1level2: play(all => all.gaps(1, 'row', 'day', 'evening'), { speaks: 'anew', rounds: 4 }),
  sequence_NSSG_1_1level3: play(all => all.gaps(1, 'three', 'day', 'evening'), {
    speaks: 'anew',
    rounds: 3,
    replayAfter: 3000,
  }),
  sequence_NSSG_2_1level1: play(all => all.gaps(1, 'two', 'day', 'evening'), { rounds: 3 }),
  sequence_NSSG_2_1level2: play(all => all.gaps(1, 'one', 'day', 'evening'), { speaks: 'anew', rounds: 3 }),
  sequence_NSSG_2_1level3: play(all => all.street(1, 'off'), { rounds: 3, replayAfter: 3500 }),
  sequence_NSSG_3_2level1: play(all => all.choice(2, 'day', 'evening'), { rounds: 2, pause: SHORT }),
  sequence_NSSG_3_2level2: play(all => all.gaps(2, 'row', 'day', 'evening'), { speaks: 'anew', rounds: 4 }),
  sequence_NSSG_3_2level3: play(all => all.gaps(2, ['four', 'three'], 'day', 'evening'), {
    speaks: 'anew',
    rounds: 3,
    replayAfter: 3500,
  }),
  sequence_NSSG_4_2level1: play(all => all.gaps(2, 'two', 'day', 'evening'), { rounds: 3 }),
  sequence_NSSG_4_2level2: play(all => all.gaps(2, 'one', 'day', 'evening'), { speaks: 'anew', rounds: 3 }),
  sequence_NSSG_4_2level3: play(all => all.street(2, 'off'), { rounds: 3, pause: { wrong: 1000 }, replayAfter: 3200 }),
  sequence_NSSG_5_3level1: play(all => all.choice(3, 'day', 'evening'), { rounds: 2, pause: LONG }),
  sequence_NSSG_5_3level2: play(all => all.gaps(3, 'row', 'day', 'evening'), { speaks: 'anew', rounds: 4 }),
  sequence_NSSG_5_3level3: play(all => all.gaps(3, 'five', 'day', 'evening'), {
    speaks: 'anew',
    rounds: 3,
    replayAfter: 3000,
  }),
  sequence_NSSG_6_3level1: play(all => all.gaps(3, 'two', 'day', 'evening'), { rounds: 3 }),
  sequence_NSSG_6_3level2: play(all => all.gaps(3, 'one', 'day', 'evening'), { speaks: 'anew', rounds: 3 }),
  sequence_NSSG_6_3level3: play(all => all.street(3, 'off'), { rounds: 3, pause: { wrong: 1000 }, replayAfter: 3000 }),
} satisfies Plays;
