// What the states on capacity play.
import type { Plays } from '../../catalogue/plays';

export const plays: Plays = {};
