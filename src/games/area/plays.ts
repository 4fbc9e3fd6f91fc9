// What the states on perimeter and area play.
import type { Plays } from '../../catalogue/plays';

export const plays: Plays = {};
