// What the states on ways on a board play.
import type { Plays } from '../../catalogue/plays';

export const plays: Plays = {};
