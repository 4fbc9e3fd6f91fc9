// What the states on the coin machine: place value, adding, taking away and sharing play.
import type { Plays } from '../../catalogue/plays';

export const plays: Plays = {};
