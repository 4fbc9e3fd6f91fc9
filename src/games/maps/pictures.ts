// The drawings of the games on maps.
import { pictures as drawn } from '../../../content/kit';

export const pictures = drawn({});
