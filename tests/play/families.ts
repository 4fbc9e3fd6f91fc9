// Finds the games of each family.
import { games } from '../../src/catalogue';
import type { LevelSetups } from '../../src/catalogue/rows';

const setups = import.meta.glob<LevelSetups>('../../src/games/*/levels.ts', { import: 'levels', eager: true });

export const families = Object.keys(setups).map(path => path.split('/').at(-2)!);

/** Returns the games that begin with a state of the family. */
export const gamesOf = (family: string) =>
  games.filter(({ levels: [first] }) => first.state in setups[`../../src/games/${family}/levels.ts`]);
