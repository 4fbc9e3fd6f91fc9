// What the states on number puzzles play.
import type { Plays } from '../../catalogue/plays';

export const plays: Plays = {};
