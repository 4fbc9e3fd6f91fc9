// The drawings of the games on symmetry and reflection.
import { pictures as drawn } from '../../../content/kit';

export const pictures = drawn({});
