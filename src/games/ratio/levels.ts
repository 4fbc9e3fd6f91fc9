// The states of the games on ratios and their activities.
import type { LevelSetups } from '../../catalogue/rows';
import { levelsWith } from '../levelsWith';

const level = levelsWith(() => import('./activities'));

export const levels = {
  NSRP_01_G6level1: level(all => all.photoGame, { speaks: 'always', explainedBy: 'demonstration' }),
  // The pause leaves time for the blender, which mixes what the table shows.
  NSRP_02_G6level1: level(all => all.ratioTable, { pause: { right: 5600, next: 500, end: 1000 } }),
  NSRP_03_G6level1: level(all => all.cake),
} satisfies LevelSetups;
