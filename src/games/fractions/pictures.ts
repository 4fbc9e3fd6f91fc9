// The drawings of the games on fractions, grades 1 to 6.
import { pictures as drawn } from '../../../content/kit';

export const pictures = drawn({});
