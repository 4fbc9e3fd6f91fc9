// What the states on fractions, grades 1 to 6 play.
import type { Plays } from '../../catalogue/plays';

export const plays: Plays = {};
