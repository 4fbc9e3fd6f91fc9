// What the states on weight play.
import type { Plays } from '../../catalogue/plays';

export const plays: Plays = {};
