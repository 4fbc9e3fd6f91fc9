// What the states on length play.
import type { Plays } from '../../catalogue/plays';

export const plays: Plays = {};
