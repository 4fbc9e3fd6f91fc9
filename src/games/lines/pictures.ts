// The drawings of the games on angles at crossing lines.
import { C, disc, drawing, pictures as drawn, each, oval } from '../../../drawing/kit';
import { above } from '../../../drawing/shared/above';
import { rect } from '../../../drawing/shared/grounds';

export const pictures = drawn({
  coast: above.pasture,
  boat: drawing(
    30,
    54,
    '<path d="M0 -25Q13 -8 11 22H-11Q-13 -8 0 -25Z" fill="#FFFFFF"/><path d="M0 -15Q8 -4 7 17H-7Q-8 -4 0 -15Z" fill="#E0A96D"/>' +
      rect(-6, 2, 12, 9, '#F4575B', 'rx="2"'),
  ),
  /** A car seen from above, driving to the left. */
  car: drawing(
    62,
    24,
    rect(-30, -11, 60, 22, '#C23A3E', 'rx="5"') +
      rect(-30, -9, 60, 18, '#F4575B', 'rx="4"') +
      rect(-26, -8, 6, 16, '#24588E', 'rx="2"') +
      rect(-14, -6, 16, 12, '#FFB3AE', 'rx="2"') +
      rect(6, -6, 16, 12, '#FFB3AE', 'rx="2"'),
  ),
  /** The glass dome of the saucer. */
  dome: drawing(150, 150, disc(0, 0, 72, '#5B7694') + disc(0, 0, 66, '#7FE3FF') + oval(-34, -36, 16, 9, '#fff', -40)),
  hull: drawing(
    204,
    92,
    oval(0, 8, 100, 36, '#7F95AB') +
      oval(0, -2, 100, 36, '#D3DEEA') +
      each(7, i => disc(-78 + 26 * i, 16 - 0.0034 * (26 * i - 78) ** 2, 8, i % 2 ? C.sun : '#FF6FA5')),
  ),
});
