// The states of the data games and their activities.
import type { LevelSetups } from '../../catalogue/rows';
import { levelsWith } from '../levelsWith';

const level = levelsWith(() => import('./activities'));

export const levels = {
  longdivision2: level(all => all.toyGraph),
  longdivision3: level(all => all.tallyGraph, { tries: 'wrong', pause: { right: 500, next: 2000, end: 2000 } }),
} satisfies LevelSetups;
