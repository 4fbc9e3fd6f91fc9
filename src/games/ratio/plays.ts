// What the states on ratio play.
import type { Plays } from '../../catalogue/plays';

export const plays: Plays = {};
