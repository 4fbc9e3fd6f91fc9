// The drawings of the games on triangles.
import { C, disc, drawing, pictures as drawn, pic, stroke } from '../../../drawing/kit';
import { protractor, ruler } from '../../../drawing/tools';

/** Buttons that measure. */
const button = (drawn: string) => drawing(64, 64, disc(0, 0, 30, C.paper, C.bar, 4) + drawn);

export const pictures = drawn({
  fire: drawing(70, 70, pic('fire', 0, 0, 66)),
  moon: drawing(90, 90, pic('crescent-moon', 0, 0, 84)),
  protractor: protractor(322),
  ruler,
  'measure-angle': button(stroke('M13 12H-13L5 -14M2 12A15 15 0 0 0 -4 -1', C.bar, 5)),
  'measure-side': button(stroke('M-16 0H16M-16 -8V8M16 -8V8', C.bar, 5)),
});
