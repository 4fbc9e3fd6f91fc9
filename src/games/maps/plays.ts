// What the states on maps play.
import type { Plays } from '../../catalogue/plays';

export const plays: Plays = {};
