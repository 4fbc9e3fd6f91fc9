// Rows in the order of time. Whoever reads from the right finds their beginning there.
import { session } from '../../app/session';

export const startsAtRight = () => session.languageSelected === 'Urdu';

/** Where on the screen something stands that would be at x in a row from the left. */
export const along = (x: number) => (startsAtRight() ? 960 - x : x);
