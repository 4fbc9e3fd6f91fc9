// The drawings of the games on perimeter and area.
import { C, disc, drawing, pictures as drawn, pic } from '../../../content/kit';

export const pictures = drawn({
  /** It draws with each tap. */
  pencil: drawing(92, 92, disc(0, 0, 45, C.sun, C.sunDark) + pic('pencil', 2, -2, 58)),
});
