// What the states on algebra tiles play.
import type { Play } from '../../catalogue/game';
import type { Plays } from '../../catalogue/plays';

const tiles = (activity: Play['activity']): Play => ({
  activity,
  tries: 'right',
  pause: { right: 2000, next: 800, end: 0 },
});
const sums = () => import('./sums');
const products = () => import('./products');
const rectangles = () => import('./rectangles');
const identities = () => import('./identities');
const weighing = () => import('./weighing');
const balance = { pause: { right: 1500, next: 1500, end: 1000 } };

export const plays: Plays = {
  AL_ADD_G7level1: tiles(async () => (await sums()).addition),
  AL_SUB_G7level1: tiles(async () => (await sums()).subtraction),
  AL_SIM_G7level1: tiles(async () => (await sums()).simplifying),
  AL_MUL1_G8level1: tiles(async () => (await products()).monomials),
  AL_MUL_2_G8level1: tiles(async () => (await products()).monomialAndBinomial),
  AL_MUL3_G8level1: tiles(async () => (await products()).binomials),

  AL_DIV_G8level1: { activity: async () => (await rectangles()).dividing, tries: 'right' },
  AL_FACT_G8level1: { activity: async () => (await rectangles()).factorising, tries: 'wrong' },
  AL_IDE_G8level1: {
    activity: async () => (await identities()).identities,
    tries: 'right',
    pause: { right: 1500, next: 0, end: 0 },
  },

  AL_ES_G7level1: { activity: async () => (await weighing()).solvingOneSide, ...balance },
  AL_ES1_G8level1: { activity: async () => (await weighing()).solvingBothSides, ...balance },
};
