// What the states on areas within areas, surfaces and volumes play.
import type { Plays } from '../../catalogue/plays';

export const plays: Plays = {};
