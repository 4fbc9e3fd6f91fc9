// What the states on shapes that make a figure play.
import type { Plays } from '../../catalogue/plays';

export const plays: Plays = {};
