// What the states on the frog on the snake play.
import type { Plays } from '../../catalogue/plays';

export const plays: Plays = {};
