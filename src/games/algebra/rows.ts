// The games on algebra tiles: what each one plays and where it stands in the menus.
import type { Game } from '../../catalogue/game';

const game = (name: string, grade: 7 | 8, number: string, picture: string): Game => ({
  frame: 'senior',
  id: name,
  levels: [{ state: `${name}level1` }],
  strand: `AlgebraG${grade}`,
  places: [{ screen: `grade${grade}Algebra`, topic: 'operationsTitle', number, picture }],
});

export const rows: Game[] = [
  game('AL_ADD_G7', 7, '1', 'tiles-add'),
  game('AL_SUB_G7', 7, '2', 'tiles-subtract'),
  game('AL_SIM_G7', 7, '3', 'tiles-simplify'),
  game('AL_MUL1_G8', 8, '1', 'tiles-multiply-1'),
  game('AL_MUL_2_G8', 8, '2', 'tiles-multiply-2'),
  game('AL_MUL3_G8', 8, '3', 'tiles-multiply-3'),
];
