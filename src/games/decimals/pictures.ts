// The drawings of the games on decimals.
import { pictures as drawn } from '../../../content/kit';

export const pictures = drawn({});
