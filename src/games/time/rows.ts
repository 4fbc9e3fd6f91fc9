// Rows in the order of time. For readers of Urdu they begin at the right.
import { session } from '../../app/session';

export const startsAtRight = () => session.languageSelected === 'Urdu';

/** Returns the x on the screen for something that is at x in a row from the left. */
export const along = (x: number) => (startsAtRight() ? 960 - x : x);
