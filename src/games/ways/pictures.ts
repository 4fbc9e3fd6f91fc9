// The drawings of the games on ways on a board.
import { pictures as drawn } from '../../../content/kit';

export const pictures = drawn({});
