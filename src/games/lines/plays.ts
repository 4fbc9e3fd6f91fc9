// What the states on angles at crossing lines play.
import type { Plays } from '../../catalogue/plays';

export const plays: Plays = {};
