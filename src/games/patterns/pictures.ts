// The drawings of the games on patterns and rules.
import { pictures as drawn } from '../../../content/kit';

export const pictures = drawn({});
