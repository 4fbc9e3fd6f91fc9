// The drawings of the games on angles and turns.
import { pictures as drawn } from '../../../content/kit';

export const pictures = drawn({});
