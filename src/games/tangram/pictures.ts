// The drawings of the games on shapes that make a figure.
import { pictures as drawn } from '../../../content/kit';

export const pictures = drawn({});
