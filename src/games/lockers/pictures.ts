// The drawings of the games on place value in lockers.
import { pictures as drawn } from '../../../content/kit';

export const pictures = drawn({});
