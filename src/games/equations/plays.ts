// What the states on first equations: fish and scales play.
import type { Plays } from '../../catalogue/plays';

export const plays: Plays = {};
