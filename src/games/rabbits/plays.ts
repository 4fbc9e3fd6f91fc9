// What the states on rabbits and their carrots: adding, taking away, sharing play.
import type { Plays } from '../../catalogue/plays';

export const plays: Plays = {};
