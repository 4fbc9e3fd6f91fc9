// The drawings of the games on length.
import { pictures as drawn } from '../../../content/kit';

export const pictures = drawn({});
