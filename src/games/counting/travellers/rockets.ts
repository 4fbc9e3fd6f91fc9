// The drawings of rockets with a cat on board, and of the planet where an alien waits for visitors.
import { box, C, disc, drawing, inOneColour, pic, shape, stroke } from '../../../../drawing/kit';
import { fade, ground } from '../../../../drawing/shared/grounds';
import { type Face, inCoat, leading, smallToBig } from './parts';

/** The colours of hull, shade and fins. */
const fleets = {
  silver: ['#E9EEFB', '#B4C1E0', '#FF8A2B'],
  copper: ['#FFD9B8', '#E3A06B', '#2FC4B2'],
} as const;
type Fleet = keyof typeof fleets;

/** Draws a round cabin with a window. */
const cabin = (fleet: Fleet, rim = '') => {
  const [hull, shade, fins] = fleets[fleet];
  const body = 'M-50-18Q-50-46-22-46H22Q50-46 50-18V18Q50 46 22 46H-22Q-50 46-50 18Z';
  return (
    (rim ? stroke(body, rim, 10) : box(0, 0, 116, 18, 6, shade)) +
    `<path d="M-30-40L-40-62H-8L-4-40ZM-30 40L-40 62H-8L-4 40Z" fill="${fins}"/>` +
    `<path d="${body}" fill="${hull}"/><path d="M-50 14Q0 30 50 14V18Q50 46 22 46H-22Q-50 46-50 18Z" fill="${shade}"/>` +
    box(0, 0, 88, 66, 28, '#FFFDF2', fins, 5)
  );
};

/** Draws the rocket in front, with a cat in its window. */
const rocket = (fleet: Fleet, face: Face) => {
  const [hull, shade, fins] = fleets[fleet];
  return drawing(
    212,
    212,
    `<path d="M-58-30L-76-78H-18L2-44ZM-58 30L-76 78H-18L2 44Z" fill="${fins}"/>` +
      box(-74, 0, 26, 44, 6, shade) +
      `<path d="M-66-48H10Q70-44 104 0Q70 44 10 48H-66Q-78 0-66-48Z" fill="${hull}"/><path d="M-70 18Q20 34 94 12Q62 45 10 48H-66Z" fill="${shade}"/>` +
      `<path d="M72-26Q92-14 104 0Q92 14 72 26Q80 0 72-26Z" fill="${fins}"/>` +
      disc(2, -2, 52, '#BFE9FF', fins, 7) +
      `<g transform="translate(2 20) scale(1.08)">${leading('cat', face)}</g>`,
  );
};

const drawFleet = <F extends Fleet>(fleet: F) =>
  inCoat(fleet, face => rocket(fleet, face), {
    body: drawing(130, 130, cabin(fleet)),
    bead: drawing(130, 130, cabin(fleet, '#FFFFFF')),
    gap: drawing(
      130,
      130,
      `<rect x="-46" y="-40" width="92" height="80" rx="30" fill="#FFFFFF2E" stroke="#fff" stroke-width="5" stroke-dasharray="14 11" stroke-linecap="round"/>`,
    ),
  });

/** Draws a green alien with one eye. */
const alien = (y: number, arms: string, mouth: string) =>
  `<g transform="translate(0 ${y})">${stroke(`M-8-24L-16-44M8-24L16-44${arms}`, '#3FC46C', 7)}${disc(-17, -46, 6, C.sun)}${disc(17, -46, 6, C.sun)}` +
  `<path d="M-28 40V-2Q-28-32 0-32T28-2V40Z" fill="#3FC46C"/>${disc(0, -6, 15, '#fff')}${disc(-3, -4, 8, '#1C1C1C')}${disc(-1, -7, 2.6, '#fff')}` +
  `${mouth}</g>`;
/** Draws the planet, with its alien behind it. */
const planet = (who: string) =>
  drawing(
    150,
    180,
    `${who}<ellipse cx="0" cy="54" rx="64" ry="34" fill="#8E7BF0"/><path d="M-20 24Q0 34 20 24L16 21Q0 19-16 21Z" fill="#5A46B8"/>` +
      disc(-30, 56, 10, '#7563DB') +
      disc(22, 62, 14, '#7563DB'),
  );

const space =
  fade('#31409E', '#7381E6') +
  [
    [60, 96, 2],
    [170, 74, 3],
    [300, 110, 2],
    [430, 78, 2.5],
    [560, 100, 2],
    [700, 72, 3],
    [820, 120, 2],
    [120, 290, 2.5],
    [360, 310, 2],
    [610, 296, 3],
    [790, 320, 2],
  ]
    .map(([x, y, r]) => disc(x, y, r, '#fff'))
    .join('') +
  inOneColour(
    pic('ringed-planet', 90, 128, 74) + pic('satellite', 372, 96, 50) + pic('full-moon', 640, 104, 52),
    '#4655B8',
    '#A3AEF6',
  ) +
  '<path d="M0 356Q300 324 620 350T960 344V540H0Z" fill="#4F5EC6"/>' +
  [
    [70, 500, 50],
    [250, 524, 36],
    [520, 520, 60],
    [730, 380, 40],
  ]
    .map(([x, y, r]) => `<ellipse cx="${x}" cy="${y}" rx="${r}" ry="${r * 0.3}" fill="#4250B0"/>`)
    .join('');

export const rockets = {
  ...drawFleet('silver'),
  ...drawFleet('copper'),
  space: ground(space),
  planet: planet(alien(20, '', stroke('M-10 18Q0 26 10 18', '#1F7A3E', 4.5))),
  'planet-reached': planet(
    alien(-16, 'M-24 10L-50-14M24 10L50-14', shape('M-13 14H13Q12 32 0 32Q-12 32 -13 14Z', '#8C2340')),
  ),
  'space-order': smallToBig('ringed-planet'),
};
