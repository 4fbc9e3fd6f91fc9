// The drawings of the games on triangles.
import { pictures as drawn } from '../../../content/kit';

export const pictures = drawn({});
