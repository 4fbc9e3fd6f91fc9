// What the states on squares, cubes and rational numbers play.
import type { Plays } from '../../catalogue/plays';

export const plays: Plays = {};
