// The drawings of the games on first equations: fish and scales.
import { pictures as drawn } from '../../../content/kit';

export const pictures = drawn({});
