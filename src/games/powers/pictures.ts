// The drawings of the games on squares, cubes and rational numbers.
import { pictures as drawn } from '../../../content/kit';

export const pictures = drawn({});
