// The games on algebra tiles: what each one plays and where it stands in the menus.
import type { Game, Level, SeniorGame } from '../../catalogue/game';

const game = (
  name: string,
  grade: 7 | 8,
  number: string,
  picture: SeniorGame['picture'],
  activity: Level['activity'],
): SeniorGame => ({
  frame: 'senior',
  id: name,
  levels: [{ state: `${name}level1`, activity }],
  strand: `AlgebraG${grade}`,
  picture,
  places: [{ screen: `grade${grade}Algebra`, topic: 'operationsTitle', number }],
  pause: { right: 2000, next: 800, end: 0 },
  tries: 'right',
});

const sums = () => import('./sums');
const products = () => import('./products');

export const rows: Game[] = [
  game('AL_ADD_G7', 7, '1', 'tiles-add', async () => (await sums()).addition),
  game('AL_SUB_G7', 7, '2', 'tiles-subtract', async () => (await sums()).subtraction),
  game('AL_SIM_G7', 7, '3', 'tiles-simplify', async () => (await sums()).simplifying),
  game('AL_MUL1_G8', 8, '1', 'tiles-multiply-1', async () => (await products()).monomials),
  game('AL_MUL_2_G8', 8, '2', 'tiles-multiply-2', async () => (await products()).monomialAndBinomial),
  game('AL_MUL3_G8', 8, '3', 'tiles-multiply-3', async () => (await products()).binomials),
];
