// The drawings of the games on ratio.
import { pictures as drawn } from '../../../content/kit';

export const pictures = drawn({});
