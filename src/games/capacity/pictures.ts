// The drawings of the games on capacity.
import { pictures as drawn } from '../../../drawing/kit';

export const pictures = drawn({});
