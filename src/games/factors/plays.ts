// What the states on factors, multiples and primes play.
import type { Plays } from '../../catalogue/plays';

export const plays: Plays = {};
