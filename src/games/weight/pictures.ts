// The drawings of the games on weight.
import { pictures as drawn } from '../../../content/kit';

export const pictures = drawn({});
