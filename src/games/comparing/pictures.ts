// The drawings of the games on comparing and ordering: the crocodile, the stairs, digit tiles.
import { pictures as drawn } from '../../../content/kit';

export const pictures = drawn({});
