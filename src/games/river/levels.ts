// The states of the games on levels above and below zero and on the fruit stall, and their activities.
import type { LevelSetups } from '../../catalogue/rows';
import { levelsWith } from '../levelsWith';

const level = levelsWith(() => import('./activities'));

/** The pauses after a right answer leave time to hop home, or to catch a fish and carry it to the tree. */
const STEPS = { right: 3500, next: 500, end: 50 };
const RIVER = { right: 3000, wrong: 1000, next: 500, end: 50 };

export const levels = {
  NS_INT_1_G6level1: level(all => all.ontoSteps, { speaks: 'always', rounds: 3, pause: STEPS }),
  NS_INT_2_G6level1: level(all => all.fromSteps, { speaks: 'always', rounds: 3, pause: STEPS }),
  NS_INT_3_G6level1: level(all => all.fromRiver, {
    speaks: 'always',
    rounds: 3,
    pause: RIVER,
    tries: { firstScene: 2, joy: 3 },
  }),
  // Wrong places do not count as tries.
  NS_INT_4_G6level1: level(all => all.ontoRiver, {
    speaks: 'always',
    rounds: 3,
    pause: RIVER,
    tries: { answer: [0, 1], joy: 3 },
  }),
  NS_INT_5_G6level1: level(all => all.finding, { speaks: 'always', pause: RIVER }),
  NS_INT_6_G6level1: level(all => all.stall, { speaks: 'always', pause: { wrong: 1000 } }),
} satisfies LevelSetups;
