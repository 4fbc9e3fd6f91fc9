// The states of the games on algebra tiles and their activities.
import type { LevelSetups } from '../../catalogue/rows';
import { levelsWith } from '../levelsWith';

const tiles = {
  speaks: 'once',
  tries: { answer: [0, 1], fromStar: true },
  pause: { right: 2000, next: 800, end: 0 },
} as const;

const sums = levelsWith(() => import('./sums'), tiles);
const products = levelsWith(() => import('./products'), tiles);
const rectangles = levelsWith(() => import('./rectangles'), { speaks: 'once' });
const identities = levelsWith(() => import('./identities'));
const weighing = levelsWith(() => import('./weighing'), {
  speaks: 'once',
  tries: { fromStar: true },
  pause: { right: 1500, next: 0, end: 1000 },
});

export const levels = {
  AL_ADD_G7level1: sums(all => all.addition),
  AL_SUB_G7level1: sums(all => all.subtraction),
  AL_SIM_G7level1: sums(all => all.simplifying),
  AL_MUL1_G8level1: products(all => all.monomials),
  AL_MUL_2_G8level1: products(all => all.monomialAndBinomial),
  AL_MUL3_G8level1: products(all => all.binomials),

  AL_DIV_G8level1: rectangles(all => all.dividing, { tries: { answer: [0, 1], fromStar: true } }),
  AL_FACT_G8level1: rectangles(all => all.factorising, { tries: { answer: [1, 0], step: [1, 0], fromStar: true } }),
  AL_IDE_G8level1: identities(all => all.identities, { tries: 'right', pause: { right: 1500, next: 0, end: 0 } }),

  AL_ES_G7level1: weighing(all => all.solvingOneSide, { points: 'always' }),
  AL_ES1_G8level1: weighing(all => all.solvingBothSides, { points: 'always' }),
} satisfies LevelSetups;
