// The drawings of the games on perimeter and area.
import { pictures as drawn } from '../../../content/kit';

export const pictures = drawn({});
