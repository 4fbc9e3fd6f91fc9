// What the states on integers with counters play.
import type { Plays } from '../../catalogue/plays';

export const plays: Plays = {};
