// The drawings of the games on tallies and bar graphs.
import { pictures as drawn } from '../../../content/kit';

export const pictures = drawn({});
