// The drawings of the games on angles at crossing lines.
import { pictures as drawn } from '../../../content/kit';

export const pictures = drawn({});
