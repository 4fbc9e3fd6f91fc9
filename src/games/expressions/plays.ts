// What the states on terms and expressions play.
import type { Plays } from '../../catalogue/plays';

export const plays: Plays = {};
