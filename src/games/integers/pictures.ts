// The drawings of the games on integers with counters.
import { pictures as drawn } from '../../../content/kit';

export const pictures = drawn({});
