// What the states on angles and turns play.
import type { Plays } from '../../catalogue/plays';

export const plays: Plays = {};
