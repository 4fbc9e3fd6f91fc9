// What the states on fractions as rods, grade 7 play.
import type { Plays } from '../../catalogue/plays';

export const plays: Plays = {};
