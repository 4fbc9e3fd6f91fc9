// The states of the games on integers with counters, and their activities.
import type { LevelSetups } from '../../catalogue/rows';
import { levelsWith } from '../levelsWith';

const level = levelsWith(() => import('./activities'), { speaks: 'first' });
const rows = levelsWith(() => import('./activities'), { speaks: 'first', tries: { fromStar: true } });

export const levels = {
  NS_INT_7_G6level1: level(all => all.sums('laboratory-shelf', 'like signs')),
  NS_INT_8_G6level1: level(all => all.sums('balloon-shelf', 'more plus')),
  NS_INT_9_G6level1: level(all => all.sums('submarine-shelf', 'more minus')),
  NS_INT_10_G6level1: level(all => all.sums('workshop-shelf', 'take plus')),
  NS_INT_11_G6level1: level(all => all.sums('ice-shelf', 'take minus')),
  // Counters that cancel out may come first in a later question.
  NS_INT_12_G6level1: level(all => all.mixed('pit-shelf'), { speaks: 'once' }),

  // There is a game for each way in which the signs of two numbers can meet.
  INT_ML1_G7level1: rows(all => all.products('garden-bed', 1, 1)),
  INT_ML2_G7level1: rows(all => all.products('autumn-bed', 1, -1)),
  INT_ML3_G7level1: rows(all => all.products('winter-bed', -1, -1)),
  INT_ML4_G7level1: rows(all => all.products('desert-bed', -1, 1)),
  INT_DI1_G7level1: rows(all => all.quotients('bakery-shelf', 1, 1)),
  INT_DI2_G7level1: rows(all => all.quotients('pepper-shelf', 1, -1)),
  INT_DI3_G7level1: rows(all => all.quotients('ice-parlour', -1, -1)),
  INT_DI4_G7level1: rows(all => all.quotients('popcorn-shelf', -1, 1)),
} satisfies LevelSetups;
