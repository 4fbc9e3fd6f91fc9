// What the states on symmetry and reflection play.
import type { Plays } from '../../catalogue/plays';

export const plays: Plays = {};
