// The drawings of the games on integers with counters. The counters are drawn by the games.
import { counter } from '../../../drawing/figures';
import { box, C, drawing, pictures as drawn, pic, sign } from '../../../drawing/kit';
import { becoming } from './becoming';
import { dividing, multiplying, sights } from './beds';
import { adding, taking } from './shelves';
import { vessels } from './vessels';

export const pictures = drawn({
  ...adding,
  ...taking,
  ...multiplying,
  ...dividing,
  ...sights,
  ...becoming,
  ...vessels,

  eraser: drawing(72, 72, pic('eraser', 0, 0, 70)),
  'turn-counters': drawing(
    112,
    78,
    box(0, 0, 112, 78, 39, C.sun, C.sunDark) +
      counter('+', -29, 0, 18) +
      counter('-', 29, 0, 18) +
      sign.again(14, C.sunInk),
  ),
});
