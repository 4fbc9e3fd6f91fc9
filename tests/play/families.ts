// Which games a family plays in its tests.
import { games } from '../../src/catalogue';
import type { LevelSetups } from '../../src/catalogue/rows';

const plays = import.meta.glob<LevelSetups>('../../src/games/*/plays.ts', { import: 'plays', eager: true });

export const families = Object.keys(plays).map(path => path.split('/').at(-2)!);

/** The games that begin with a state of the family. */
export const gamesOf = (family: string) =>
  games.filter(({ levels: [first] }) => first.state in plays[`../../src/games/${family}/plays.ts`]);
