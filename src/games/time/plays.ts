// What the states on clock, calendar, days and months play.
import type { Plays } from '../../catalogue/plays';

export const plays: Plays = {};
