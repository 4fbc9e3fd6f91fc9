// The drawings of the games on the coin machine: place value, adding, taking away and sharing.
import { pictures as drawn } from '../../../content/kit';

export const pictures = drawn({});
