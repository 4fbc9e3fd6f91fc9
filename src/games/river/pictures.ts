// The drawings of the games on integers as levels: the river and the stall.
import { pictures as drawn } from '../../../content/kit';

export const pictures = drawn({});
