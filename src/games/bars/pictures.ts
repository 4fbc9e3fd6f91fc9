// The drawings of the games on fractions as bars and pieces, grade 6.
import { pictures as drawn } from '../../../content/kit';

export const pictures = drawn({});
