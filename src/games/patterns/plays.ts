// What the states on patterns and rules play.
import type { Plays } from '../../catalogue/plays';

export const plays: Plays = {};
