// The drawings of the games on terms and expressions.
import { pictures as drawn } from '../../../content/kit';

export const pictures = drawn({});
