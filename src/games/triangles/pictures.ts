// The drawings of the games on triangles.

import { both } from '../../../drawing/friends/parts';
import { C, disc, drawing, pictures as drawn, oval, pic, stroke } from '../../../drawing/kit';
import { protractor, ruler } from '../../../drawing/measuringTools';
import { rect } from '../../../drawing/shared/grounds';

/** Buttons that measure. */
const button = (drawn: string) => drawing(64, 64, disc(0, 0, 30, C.paper, C.bar, 4) + drawn);

/** Who was in the tent: with a headlamp, and something to roast on a stick. */
const camper = drawing(
  230,
  236,
  stroke('M52 70Q104 74 96 20', '#7F8796', 26) +
    stroke('M86 62L104 50M96 34L108 26', '#3C3A47', 12) +
    both(side => oval(side * 26, 104, 24, 11, '#3C3A47')) +
    oval(0, 62, 50, 46, '#9AA3B2') +
    oval(0, 70, 32, 32, '#DDE3EA') +
    both(side => disc(side * 44, -66, 20, '#7F8796') + disc(side * 44, -64, 11, '#DDE3EA')) +
    oval(0, -22, 64, 54, '#9AA3B2') +
    oval(0, -20, 62, 20, '#3C3A47') +
    oval(0, 2, 34, 24, '#F2F4F7') +
    both(
      side =>
        disc(side * 25, -22, 13, '#fff') + disc(side * 23, -20, 7, '#1C1C1C') + disc(side * 23 + 3, -23, 2.5, '#fff'),
    ) +
    oval(0, -6, 9, 7, '#1C1C1C') +
    stroke('M-13 10Q0 22 13 10', '#3C3A47', 5) +
    stroke('M-62 -44Q0 -66 62 -44', C.red, 9) +
    disc(0, -56, 13, '#FFF6C8', C.sunDark, 5) +
    stroke('M-30 46L-62 34', '#7F8796', 18) +
    stroke('M-46 52L-96 -26', C.woodDark, 7) +
    `<g transform="translate(-96 -28) rotate(-32)">${rect(-15, -22, 30, 36, '#FFF6E8', 'rx="9"')}${rect(-15, -22, 30, 14, '#E0A96D', 'rx="7"')}</g>`,
);

/** From above, on its way up, with its forelegs stretched out to carry. */
const ant = drawing(
  84,
  100,
  both(
    side =>
      stroke(
        `M0 8L${side * 24} -4L${side * 26} -28M0 12H${side * 30}L${side * 38} 22M0 18L${side * 24} 30V44`,
        '#5A1C0C',
        5,
      ) + stroke(`M${side * 8} -30L${side * 16} -46`, '#5A1C0C', 4),
  ) +
    oval(0, 34, 15, 16, '#DE5A30') +
    disc(0, 12, 10, '#F07E4E') +
    oval(0, -16, 21, 18, '#DE5A30') +
    both(side => disc(side * 11, -22, 10, '#fff') + disc(side * 10, -25, 5.5, '#1C1C1C')),
);

export const pictures = drawn({
  ant,
  camper,
  /** Of any length. */
  stick: drawing(
    380,
    32,
    rect(-190, -16, 380, 32, '#7A4B2B', 'rx="9"') +
      rect(-187, -12, 374, 22, '#B97B45', 'rx="7"') +
      stroke('M-170 -5H-60M-30 -7H110M130 -4H176M-176 4H-120M-96 3H20M50 5H160', '#94592F', 4) +
      oval(-74, -1, 9, 5, '#7A4B2B') +
      oval(86, 2, 8, 4.5, '#7A4B2B') +
      oval(181, 0, 6, 11, '#F0CFA0'),
  ),
  /** It gets its hat like its twin. */
  hat: drawing(
    100,
    84,
    rect(-44, 22, 88, 13, '#24304A', 'rx="6"') +
      rect(-27, -36, 54, 62, '#24304A', 'rx="5"') +
      rect(-27, 6, 54, 13, C.red),
  ),
  fire: drawing(70, 70, pic('fire', 0, 0, 66)),
  moon: drawing(90, 90, pic('crescent-moon', 0, 0, 84)),
  protractor: protractor(322),
  ruler,
  'measure-angle': button(stroke('M13 12H-13L5 -14M2 12A15 15 0 0 0 -4 -1', C.bar, 5)),
  'measure-side': button(stroke('M-16 0H16M-16 -8V8M16 -8V8', C.bar, 5)),
});
