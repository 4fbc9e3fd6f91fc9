// What the states on decimals play.
import type { Plays } from '../../catalogue/plays';

export const plays: Plays = {};
