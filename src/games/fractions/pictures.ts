// The drawings of the games on fractions, grades 1 to 6. Whatever is cut into parts is drawn by the games.
import { pictures as all, C, drawing, pic, stroke } from '../../../content/kit';
import { eyes } from '../../../content/shared/creatures';

/** What has become whole opens its eyes. */
const face = drawing(120, 90, eyes(0, -12, 24, 20) + stroke('M-16 24Q0 40 16 24', C.ink, 6));

export const pictures = all({
  mouse: drawing(70, 70, pic('mouse-face', 0, 0, 68, { halo: true })),
  face,
});
