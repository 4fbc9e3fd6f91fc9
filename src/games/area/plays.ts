// What the states on perimeter and area play.
import type { Play } from '../../catalogue/game';
import type { Plays } from '../../catalogue/plays';
import type { AnyActivity } from '../activity';

type Activities = typeof import('./activities');

/** The code behind a game is fetched when its state opens. */
const play = (choose: (all: Activities) => AnyActivity, pause?: Play['pause']): Play => ({
  activity: async () => choose(await import('./activities')),
  pause,
});

export const plays: Plays = {
  sg24_1_4level1: play(all => all.roundFigures),
  sg24_2_4level1: play(all => all.insideFigures, { right: 2500 }),
  GMPAR_01_G6level1: play(all => all.formulas, { next: 500, end: 1000 }),
};
