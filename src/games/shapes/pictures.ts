// The drawings of the games on shapes and everyday things.
import { pictures as drawn } from '../../../content/kit';

export const pictures = drawn({});
