// What the states on integers as levels: the river and the stall play.
import type { Plays } from '../../catalogue/plays';

export const plays: Plays = {};
