// The drawings of the games on rabbits and their carrots: adding, taking away, sharing.
import { pictures as drawn } from '../../../content/kit';

export const pictures = drawn({});
