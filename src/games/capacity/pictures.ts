// The drawings of the games on capacity. Vessels and their water are drawn by the games.
import { disc, drawing, pictures as drawn, goldfish, pic, stroke } from '../../../drawing/kit';

/** Drawn for when it is near. */
const NEAR = 1.75;
const near = (width: number, height: number, svg: string) =>
  drawing(NEAR * width, NEAR * height, `<g transform="scale(${NEAR})">${svg}</g>`);

export const pictures = drawn({
  /** The bath of the duckling, and what is in it when it is full. */
  tub: near(
    164,
    84,
    [-46, 46].map(x => disc(x, 34, 8, '#E3A512')).join('') +
      '<path d="M-72-28H72Q72 34 38 34H-38Q-72 34-72-28Z" fill="#fff" stroke="#7FA9CF" stroke-width="4"/>' +
      '<path d="M-58 2Q-50 26-34 26" fill="none" stroke="#D4E6F5" stroke-width="6" stroke-linecap="round"/>' +
      '<rect x="-80" y="-38" width="160" height="14" rx="7" fill="#fff" stroke="#7FA9CF" stroke-width="4"/>',
  ),
  foam: near(
    164,
    64,
    [-62, -40, -18, 8, 32, 58]
      .map((x, i) => disc(x, 8 - 8 * (i % 2), 17 - 3 * (i % 3), i % 2 ? '#DDF3FE' : '#fff', '#A9D4F0', 2))
      .join('') +
      [
        [-70, -22, 6],
        [66, -20, 8],
        [40, -26, 5],
      ]
        .map(([x, y, r]) => disc(x, y, r, '#DDF3FE', '#7CCBF2', 2))
        .join(''),
  ),
  /** Too small for the fish in it. */
  bowl: drawing(
    112,
    96,
    disc(0, 2, 44, '#E6F6FD') +
      '<path d="M-43 8H43Q36 46 0 46T-43 8Z" fill="#7CCBF2"/>' +
      stroke('M-30-32Q-46-18-44 4Q-40 45 0 45T44 4Q46-18 30-32', '#5B93BF', 5) +
      stroke('M-36-34H36', '#5B93BF', 7),
  ),
  fish: drawing(72, 72, pic('fish', 0, 0, 66, { paint: goldfish, halo: '#B8400F', flip: true })),
});
