// The drawings of the games on written division and multiplication.
import { pictures as drawn } from '../../../content/kit';

export const pictures = drawn({});
