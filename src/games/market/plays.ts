// What the states on the market, its money and proportions play.
import type { Plays } from '../../catalogue/plays';

export const plays: Plays = {};
