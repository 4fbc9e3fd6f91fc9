// Which games a family plays in its tests.
import { games } from '../../src/catalogue';
import type { Game } from '../../src/catalogue/game';
import type { Plays } from '../../src/catalogue/plays';

const plays = import.meta.glob<Plays>('../../src/games/*/plays.ts', { import: 'plays', eager: true });

export const families = Object.keys(plays).map(path => path.split('/').at(-2)!);

/** The games that begin with a state of the family, as far as they are built. */
export const gamesOf = (family: string) =>
  games
    .map((game): Game => ({ ...game, levels: game.levels.filter(({ activity }) => activity) }))
    .filter(({ levels: [first] }) => first && first.state in plays[`../../src/games/${family}/plays.ts`]);
