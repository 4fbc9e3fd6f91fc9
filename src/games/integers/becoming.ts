// The drawings for each place of the games with counters: what marks an empty place for a counter, and what the counter becomes
// after the right answer, such as a flower, a lantern or a porthole. All have a square of 100 units.
import { box, C, disc, drawing, each, oval, pic, shape, stroke } from '../../../drawing/kit';
import { turned } from '../../../drawing/shared/worktops';
import type { Aboard, Becoming, Carried } from './who';

const round = (count: number, draw: string, from = 0) => each(count, i => turned(0, 0, from + (360 * i) / count, draw));

const bulb = (glass: string, socket: string) =>
  box(0, 36, 30, 22, 6, socket) + stroke('M-13 34H13M-12 42H12', '#46566B', 3) + disc(0, -6, 36, glass, socket, 4);
const pumpkin = (light: string, dark: string) =>
  stroke('M0 -34Q0 -44 9 -46', '#4E8A36', 8) +
  [-30, 30, -16, 16, 0].map((x, i) => oval(x, 2, 18, 39, i === 2 || i === 3 ? dark : light)).join('');
const slice = (crumb: string, crust: string) =>
  `<path d="M-32 44V2Q-46 -6 -42 -24Q-38 -42 0 -42T42 -24Q46 -6 32 2V44Z" fill="${crumb}" stroke="${crust}" stroke-width="7" stroke-linejoin="round"/>`;
const tub = (stripe: string, light: string) =>
  shape('M-38 0H38L28 46H-28Z', light) +
  [-1, 0, 1].map(i => shape(`M${24 * i - 7} 0h14l${-3 * i - 2} 46h-10z`, stripe)).join('');
const cone = (fill: string, line: string) =>
  shape('M-32 -2H32L0 48Z', fill) + stroke('M-20 0L8 34M0 0L16 22M20 0L-8 34M0 0L-16 22', line, 2.5);
const tyre = disc(0, 0, 45, '#2B3746') + disc(0, 0, 30, '#C3D0DE');

const EMPTY: Record<Aboard | Carried, string> = {
  'laboratory-shelf':
    bulb('#FFFFFF', '#93A6BA') + stroke('M-9 28V4L-18 -8M9 28V4L18 -8M-18 -8q9 -12 18 0t18 0', '#93A6BA', 4),
  'balloon-shelf':
    stroke('M-18 22L-9 38M18 22L9 38', '#C79A6B', 3) +
    box(0, 41, 22, 13, 4, '#C79A6B') +
    disc(0, -8, 38, '#FFFFFF', '#A9CDE6', 4),
  'submarine-shelf': disc(0, 0, 44, '#D9F1FB', '#4A9CC4', 4) + stroke('M-28 -8Q-24 -26 -8 -29', '#fff', 7),
  'workshop-shelf':
    `<path d="M-44 0L-22 -38H22L44 0L22 38H-22Z" fill="#C3D0DE" stroke="#7F90A6" stroke-width="5" stroke-linejoin="round"/>` +
    disc(0, 0, 24, '#FDF3E8', '#7F90A6', 5),
  'ice-shelf':
    box(0, 0, 88, 88, 16, '#BFEBFB', '#5FB9DE', 4) + stroke('M-28 -8V-22Q-28 -28 -22 -28H-6M28 12V28H14', '#fff', 6),
  'pit-shelf': tyre + round(5, box(0, -16, 8, 22, 3, '#7F90A6')) + disc(0, 0, 8, '#46566B'),

  'garden-bed':
    oval(0, 26, 42, 18, '#A56E46') +
    stroke('M0 26V-8', '#3DAA5B', 7) +
    shape('M0 0Q-40 2 -36 -28Q-4 -28 0 0ZM0 -8Q6 -38 36 -34Q36 -4 0 -8Z', C.leafLight),
  'autumn-bed': pumpkin('#DB8A3A', '#C4742A'),
  'winter-bed': disc(0, 0, 42, '#FFFFFF', '#9FC3E0', 4) + stroke('M-16 26Q14 30 26 4', '#D3E5F4', 7),
  'desert-bed':
    shape('M-46 38Q-30 6 0 6T46 38Z', '#E3A860') +
    box(0, 4, 30, 46, 15, '#6DBB6A') +
    stroke('M0 -10V18M-7 -4V12M7 -4V12', '#3F8A4A', 2.5),

  'bakery-shelf': slice('#FFF3D6', '#A8662A'),
  'pepper-shelf': pic('hot-pepper', 0, 0, 92, {
    paint: { '#f8312f': '#FFF6E4', '#00d26a': '#E9C9A0' },
    halo: '#A8552A',
  }),
  'ice-parlour': `<g transform="translate(0 -8) scale(1.18)">${cone('#E8A95B', '#A5652A') + oval(0, -3, 36, 11, '#F5CF94') + oval(0, -3, 27, 6.5, '#7A4318')}</g>`,
  'popcorn-shelf': tub('#D8434E', '#FFFFFF') + oval(0, 0, 40, 10, '#F2D9DB') + oval(0, 0, 33, 6, '#7A1F28'),
};

const BECOMES: Record<Becoming, string> = {
  'balloon-shelf':
    stroke('M-18 24L-9 38M18 24L9 38', '#7A4B2E', 3) +
    box(0, 42, 24, 14, 4, C.woodDark) +
    disc(0, -4, 40, C.sun) +
    oval(0, -4, 24, 40, '#F4575B') +
    oval(0, -4, 9, 40, C.sun),
  /** A brass porthole. */
  'submarine-shelf': disc(0, 2, 46, C.sunDark) + round(10, disc(0, -38, 4, '#7A4B2E')) + disc(0, 2, 33, '#D9F1FB'),
  'workshop-shelf': round(9, box(0, -40, 17, 18, 4, '#5B6D85')) + disc(0, 0, 40, '#7F90A6') + disc(0, 0, 31, '#C3D0DE'),
  /** A snowball with ear muffs. */
  'ice-shelf':
    stroke('M-34 0A34 38 0 0 1 34 0', '#C23A3E', 8) +
    disc(0, 6, 35, '#FFFFFF', '#7FAFD6', 4) +
    disc(-35, 4, 9, '#C23A3E') +
    disc(35, 4, 9, '#C23A3E'),
  'pit-shelf': disc(0, 2, 48, '#2B3746') + round(12, box(0, -45, 10, 5, 2, '#7F90A6')) + disc(0, 2, 33, C.sun),

  'garden-bed':
    round(14, oval(0, -35, 9, 15, '#E39A12'), 13) + round(14, oval(0, -34, 8.5, 15, C.sun)) + disc(0, 0, 29, '#7A4B2E'),
  'autumn-bed': pumpkin('#FF9F38', '#F28A1E') + disc(0, 2, 32, '#FFE27A'),
  /** The head of a snowman. */
  'winter-bed':
    disc(0, 6, 42, '#FFFFFF', '#7FAFD6', 5) + box(0, -38, 40, 18, 4, '#1F3F66') + box(0, -29, 62, 8, 4, '#1F3F66'),
  'desert-bed':
    disc(0, 6, 42, '#A8DC6B', '#5F9A38', 5) +
    stroke('M-20 -24Q-36 6 -20 36M20 -24Q36 6 20 36', '#6BA83F', 5) +
    turned(0, -36, 0, round(5, oval(0, -8, 6, 7.5, '#FF6FA8')) + disc(0, 0, 5, C.sun)),

  'bakery-shelf': slice('#F2C06B', '#A8662A'),
  'pepper-shelf': pic('fire', 0, 0, 98),
  'ice-parlour':
    cone('#E8A95B', '#C98436') +
    disc(0, -14, 30, '#FFF3E0') +
    [-24, -8, 8, 24].map(x => disc(x, 4, 9, '#FFF3E0')).join('') +
    stroke('M4 -44Q8 -50 14 -50', '#3DAA5B', 3) +
    disc(2, -41, 7, '#D8232F'),
  'popcorn-shelf':
    disc(0, -12, 26, '#FFE08A') +
    [
      [-30, -8, 14],
      [30, -8, 14],
      [-26, -28, 14],
      [26, -28, 14],
      [0, -36, 13],
      [-12, -34, 11],
      [13, -34, 11],
    ]
      .map(([x, y, r], i) => disc(x, y, r, i % 2 ? '#FFF3C4' : '#FFE08A') + disc(x + 3, y + 2, r / 3, '#F0BE4E'))
      .join('') +
    tub('#D8434E', '#FFFFFF'),
};

const all = <Kind extends string, Place extends string>(kind: Kind, places: Record<Place, string>) =>
  Object.fromEntries(
    Object.entries<string>(places).map(([place, svg]) => [
      `${kind}-${place}`,
      drawing(160, 160, `<g transform="scale(1.6)">${svg}</g>`),
    ]),
  ) as Record<`${Kind}-${Place}`, ReturnType<typeof drawing>>;

export const becoming = { ...all('empty', EMPTY), ...all('becomes', BECOMES) };
