// What the states on groups and arrays: plates, nests, garden beds and tanks play.
import type { Plays } from '../../catalogue/plays';

export const plays: Plays = {};
