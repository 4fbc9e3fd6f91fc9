// The drawings of the games on clock, calendar, days and months.
import { pictures as drawn } from '../../../content/kit';

export const pictures = drawn({});
