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

export const plays: Plays = {
  AL_ADD_G7level1: tiles(async () => (await sums()).addition),
  AL_SUB_G7level1: tiles(async () => (await sums()).subtraction),
  AL_SIM_G7level1: tiles(async () => (await sums()).simplifying),
  AL_MUL1_G8level1: tiles(async () => (await products()).monomials),
  AL_MUL_2_G8level1: tiles(async () => (await products()).monomialAndBinomial),
  AL_MUL3_G8level1: tiles(async () => (await products()).binomials),
};
