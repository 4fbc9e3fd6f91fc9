// The states of the games on fractions and their activities.
import type { LevelSetups } from '../../catalogue/rows';
import { levelsWith } from '../levelsWith';

const activities = () => import('./activities');
const level = levelsWith(activities);

/** Short pauses, so that the next question comes soon. */
const SOON = { pause: { right: 500, wrong: 500, next: 0 } } as const;
/** Without a pause after a right answer, as the pinwheel has been spinning. */
const SPUN = { pause: { right: 0, wrong: 500, next: 0 } } as const;
/** The same, with a moment to look at the answer. */
const SEEN = { pause: { ...SPUN.pause, next: 700, end: 700 } } as const;

/** Games for grade 6, which are explained by their demonstration. */
const senior = levelsWith(activities, { explainedBy: 'demonstration' });
/** Challenges, which say the task once in each level. */
const challenge = levelsWith(activities, { speaks: 'once' });
/** The last level of a challenge, after which the game can be played again. */
const LAST = { replayAfter: 3500 } as const;

export const levels = {
  // Grades 1 to 3.
  grade1_1Alevel1: level(all => all.equalParts('biscuits'), { speaks: 'anew', tries: 'wrong' }),
  grade1_2Alevel1: level(all => all.equalParts('flags'), { speaks: 'anew', tries: 'wrong' }),
  grade1_1Blevel1: level(all => all.missingPiece('parts'), SOON),
  grade1_2Blevel1: level(all => all.missingPiece('halves'), SOON),
  grade1_3Alevel1: level(all => all.missingPiece('slices'), SOON),
  grade1_3Blevel1: level(all => all.missingPiece('several'), SOON),
  grade1_4level1: level(all => all.tapPart, { rounds: 2, tries: 'wrong', ...SEEN }),
  grade1_4level2: level(all => all.namePart, { rounds: 2, tries: 'wrong', ...SPUN }),
  grade1_4level3: level(all => all.crayon, { rounds: 2, tries: 'right', ...SPUN }),
  grade1_2Clevel1: level(all => all.crayon, { tries: 'right', ...SPUN }),

  // Grades 4 and 5.
  nsf1_4level1: level(all => all.sharing('bakery-wall', 'biscuit'), {
    tries: 'wrong',
    pause: { right: 500, end: 2000 },
  }),
  nsf2_4level1: level(all => all.quarters('kitchen-wall', 'pizza'), { tries: 'wrong' }),
  nsf3_4level1: level(all => all.together('fruit'), { tries: 'right', pause: { right: 3000 } }),
  nsf1_5level1: level(all => all.apples),
  nsf2_5level1: level(all => all.signs(5), { tries: 'wrong', pause: { next: 1000 } }),
  nsf3_5level1: level(all => all.bridge, { pause: { right: 2500, wrong: 1000 } }),
  nsf4_5level1: level(all => all.glasses, { tries: 'wrong', pause: { right: 500, end: 2000 } }),
  nsf5_5level1: level(all => all.equalBars(5), { speaks: 'anew' }),

  // Grade 6.
  NSF_1A_G6level1: senior(all => all.sharing('pizza-table', 'pizza', 3), {
    rounds: 3,
    tries: 'wrong',
    pause: { right: 1000, next: 0, end: 0 },
  }),
  NSF_1B_G6level1: senior(all => all.quarters('tart-table', 'tart', 3), {
    rounds: 3,
    tries: 'wrong',
    pause: { next: 0, end: 50 },
  }),
  NSF_3_G6level1: senior(all => all.together('flyers'), { tries: 'right', pause: { right: 3000, next: 0, end: 50 } }),
  NSF_4_G6level1: senior(all => all.equalBars(6)),
  NSF_6_G6level1: senior(all => all.signs(6), { tries: 'wrong', pause: { end: 50 } }),
  NSF_9A_G6level1: senior(all => all.pointTo, { rounds: 3, pause: { right: 2500, next: 0, end: 0 } }),
  NSF_9B_G6level1: senior(all => all.nearer, { rounds: 3, pause: { next: 0, end: 2050 } }),

  // Challenges.
  fraction_NSFG_1_1level1: challenge(all => all.equalParts('biscuits'), { rounds: 4, pause: { next: 0 } }),
  fraction_NSFG_1_1level2: challenge(all => all.missingPiece('parts'), { rounds: 5, ...SOON, ...LAST }),
  fraction_NSFG_2_1level1: challenge(all => all.equalParts('flags'), { rounds: 4, pause: { next: 0 } }),
  fraction_NSFG_2_1level2: challenge(all => all.missingPiece('halves'), { rounds: 5, ...SOON, ...LAST }),
  fraction_NSFG_3_1level1: challenge(all => all.missingPiece('slices'), { rounds: 4, ...SOON }),
  fraction_NSFG_3_1level2: challenge(all => all.missingPiece('several'), { rounds: 5, ...SOON, ...LAST }),
  // The prompt is said for each question, as each can ask for another part.
  fraction_NSFG_4_1level1: challenge(all => all.tapPart, { speaks: 'anew', rounds: 3, ...SEEN }),
  fraction_NSFG_4_1level2: challenge(all => all.namePart, { speaks: 'anew', rounds: 3, ...SPUN }),
  fraction_NSFG_4_1level3: challenge(all => all.crayon, {
    speaks: 'anew',
    rounds: 3,
    pause: { right: 0, wrong: 3000, next: 0 },
    ...LAST,
  }),
} satisfies LevelSetups;
