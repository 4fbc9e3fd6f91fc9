// The drawings of the games on capacity.
import { pictures as drawn } from '../../../content/kit';

export const pictures = drawn({});
