// What the states on shapes and everyday things play.
import type { Plays } from '../../catalogue/plays';

export const plays: Plays = {};
