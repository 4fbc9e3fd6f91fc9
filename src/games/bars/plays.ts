// What the states on fractions as bars and pieces, grade 6 play.
import type { Plays } from '../../catalogue/plays';

export const plays: Plays = {};
