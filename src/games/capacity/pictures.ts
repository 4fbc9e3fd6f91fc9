// The drawings of the games on capacity. Vessels and their water are drawn by the games.
import { C, disc, drawing, pictures as drawn, goldfish, pic, shape, stroke } from '../../../drawing/kit';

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
  /** Out of a vessel that leans over the tub. */
  gush: near(
    40,
    84,
    shape('M-20-42Q20-38 20 38H4Q-2-12-20-24Z', '#4FB7E8') +
      stroke('M-8-34Q12-24 13 34M-10-27Q5-10 6 34', '#CDEFFD', 4),
  ),
  /** Out of all juices together. */
  cocktail: drawing(
    150,
    190,
    `<g transform="translate(0 14)">${
      stroke('M12-40L40-92H62', C.plus, 9) +
      shape('M-52-52H52L40 70Q39 78 30 78H-30Q-39 78-40 70Z', '#F4FBFF') +
      ['#E5508F', '#F08A24', '#FFC83D', '#3FB34F', '#7E57C2']
        .map((fill, i) => {
          const [top, low] = [-40 + 23 * i, -16 + 23 * i];
          const half = (y: number) => 46 - (y + 52) / 10.2;
          return shape(`M${-half(top)} ${top}H${half(top)}L${half(low)} ${low}H${-half(low)}Z`, fill);
        })
        .join('') +
      [-36, -14, 10, 34].map((x, i) => disc(x, -48 - 6 * (i % 2), 15, i % 2 ? '#fff' : '#FFF6D8')).join('') +
      stroke('M-54-52L-41 70Q-40 78-30 78H30Q40 78 41 70L54-52', '#7FA9CF', 6) +
      pic('tangerine', -44, -66, 52)
    }</g>`,
  ),
  /** Grows where a fish has moved in. */
  reef: drawing(
    236,
    176,
    [-98, -76, 84, 102]
      .map((x, i) => stroke(`M${x} 78q-18-28 0-54t0-${40 + 22 * (i % 2)}`, i % 2 ? '#2C8A3B' : '#3FB34F', 12))
      .join('') +
      pic('castle', 12, 24, 124) +
      [-60, -38, 66].map((x, i) => disc(x, 71, 13 - 2 * i, i % 2 ? '#E5508F' : '#F7A94B')).join('') +
      pic('spiral-shell', -66, 56, 40),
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
