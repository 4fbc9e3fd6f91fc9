// The levels of the games on place value in lockers.
import type { LevelSetups } from '../../catalogue/rows';
import { levelsWith } from '../levelsWith';

const level = levelsWith(() => import('./activities'));

/** The wheels show a wrong number for a second before they go back. */
const WHEELS = { tries: 'wrong', pause: { wrong: 1000 } } as const;
/** The clock runs on while the dial turns. */
const GRID = { tries: { answer: [1, 0], joy: 2 }, pause: { right: 500, next: 2000, end: 2000 } } as const;

export const levels = {
  pv1_4level1: level(all => all.wheels(4), WHEELS),
  pv1_5level1: level(all => all.wheels(5), WHEELS),
  pv2_4level1: level(all => all.strips(4)),
  pv2_5level1: level(all => all.strips(5)),
  pv3_4level1: level(all => all.grid(4), GRID),
  pv3_5level1: level(all => all.grid(5), GRID),
} satisfies LevelSetups;
