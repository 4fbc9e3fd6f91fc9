// What the states on tallies and bar graphs play.
import type { Plays } from '../../catalogue/plays';

export const plays: Plays = {};
