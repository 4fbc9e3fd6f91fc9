// What the states on solids, their nets and views play.
import type { Plays } from '../../catalogue/plays';

export const plays: Plays = {};
