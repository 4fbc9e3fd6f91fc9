// What the states on written division and multiplication play.
import type { Plays } from '../../catalogue/plays';

export const plays: Plays = {};
