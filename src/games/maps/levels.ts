// The state of the game on maps and its activity.
import type { LevelSetups } from '../../catalogue/rows';
import { levelsWith } from '../levelsWith';

const level = levelsWith(() => import('./reading'));

export const levels = {
  GMSS_02_G8level1: level(all => all.reading, {
    explainedBy: 'bulb',
    speaks: 'always',
    tries: { step: [1, 0] },
    pause: { right: 0, next: 0, end: 1000 },
  }),
} satisfies LevelSetups;
