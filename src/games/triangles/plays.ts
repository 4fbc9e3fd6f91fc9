// What the states on triangles play.
import type { Plays } from '../../catalogue/plays';

export const plays: Plays = {};
