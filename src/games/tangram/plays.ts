// What the states on shapes that make a figure play.
import type { Play } from '../../catalogue/game';
import type { Plays } from '../../catalogue/plays';
import type { AnyActivity } from '../activity';

type Puzzles = typeof import('./puzzles');

const puzzle = (choose: (all: Puzzles) => AnyActivity, pause: Play['pause']): Play => ({
  activity: async () => choose(await import('./puzzles')),
  pause,
});

export const plays: Plays = {
  sg11_1_3level1: {
    activity: async () => (await import('./missing')).missingShape,
    rounds: 5,
  },
  sg12_1_3level1: puzzle(all => all.pictures, { right: 1300 }),
  sg14_1_3level1: puzzle(all => all.cells, { right: 2000 }),
  sg17_1_4level1: puzzle(all => all.figures, { right: 2000 }),
};
