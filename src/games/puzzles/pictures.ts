// The drawings of the games on number puzzles.
import { pictures as drawn } from '../../../content/kit';

export const pictures = drawn({});
