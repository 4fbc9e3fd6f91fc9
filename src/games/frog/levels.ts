// The states of the games with the frog on the snake, and their activities.
import type { LevelSetups } from '../../catalogue/rows';
import { levelsWith } from '../levelsWith';

/** The frog shakes its head for a while before it goes back. */
const level = levelsWith(() => import('./activities'), { pause: { wrong: 1500, end: 2000 } });

export const levels = {
  NS_INT_5H_G6level1: level(all => all.landing, { tries: { firstScene: 2, countsDemonstration: true } }),
  NS_INT_6H_G6level1: level(all => all.comparing, { speaks: 'always', tries: { countsDemonstration: true } }),
  NS_INT_13H_G6level1: level(all => all.turning),
  NS_INT_14H_G6level1: level(all => all.jumping),
} satisfies LevelSetups;
