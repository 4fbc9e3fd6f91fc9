// What the states on comparing and ordering: the crocodile, the stairs, digit tiles play.
import type { Plays } from '../../catalogue/plays';

export const plays: Plays = {};
