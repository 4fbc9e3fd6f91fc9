// The pictures by which a new child can be named, and the cards that they lie on.
import { avatars } from '../../../drawing/avatars';
import { box, button, C, type Drawing, drawing } from '../../../drawing/kit';

/** How much larger they are than in the menus. */
const SIZE = 1.6;

export const drawings: Record<string, Drawing> = {
  'avatar-card': drawing(216, 190, box(0, 0, 210, 184, 36, C.paper, C.bar, 5)),
  'avatar-card-chosen': drawing(
    216,
    190,
    box(0, 0, 210, 184, 36, C.sunPale, C.sunDark, 8) + button('tick', 78, -64, 22, 'go'),
  ),
  ...Object.fromEntries(
    Object.entries(avatars).map(([name, { width, height, svg }]) => [
      name,
      drawing(SIZE * width, SIZE * height, `<g transform="scale(${SIZE})">${svg}</g>`),
    ]),
  ),
};
