// The drawings of the games on groups and arrays: plates, nests, garden beds and tanks.
import { pictures as drawn } from '../../../content/kit';

export const pictures = drawn({});
