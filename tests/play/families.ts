// Which games a family plays in its tests.
import { games } from '../../src/catalogue';
import type { LevelSetups } from '../../src/catalogue/rows';

const setups = import.meta.glob<LevelSetups>('../../src/games/*/levels.ts', { import: 'levels', eager: true });

export const families = Object.keys(setups).map(path => path.split('/').at(-2)!);

/** The games that begin with a state of the family. */
export const gamesOf = (family: string) =>
  games.filter(({ levels: [first] }) => first.state in setups[`../../src/games/${family}/levels.ts`]);
