// What the states on place value in lockers play.
import type { Plays } from '../../catalogue/plays';

export const plays: Plays = {};
