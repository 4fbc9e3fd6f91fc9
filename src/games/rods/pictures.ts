// The drawings of the games on fractions as rods, grade 7.
import { pictures as drawn } from '../../../content/kit';

export const pictures = drawn({});
