// The states of the games on angles at crossing lines and their activities.
import type { LevelSetups } from '../../catalogue/rows';
import { levelsWith } from '../levelsWith';

const level = levelsWith(() => import('./activities'), { tries: { step: [1, 1] } });

export const levels = {
  GMLA_03_G7level1: level(all => all.oneSpot, { pause: { right: 3000, next: 800, end: 0 } }),
  GMLA_04_G7level1: level(all => all.parallels, { explainedBy: 'bulb' }),
} satisfies LevelSetups;
