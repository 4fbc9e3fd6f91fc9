// What is too short until the answer lies in it: the two ends of a crocodile, a bus, an accordion. The rods are its middle. Each end is
// drawn from its joint at (0, 0) outwards; the joint is 100 high.
import { box, C, disc, drawing, oval, pic, shape, stroke } from '../../../drawing/kit';

const WIDTH = 132;
const HEIGHT = 150;
/** The tail of a snake winds upwards. */
const TAIL = 300;

const eye = (x: number, y: number, r = 12) => disc(x, y, r, '#fff') + disc(x + r / 3, y, r / 2, '#1C1C1C');
const wheel = (x: number) => disc(x, 52, 18, '#2B3746') + disc(x, 52, 8, '#C3D0DE');
const legs = (color: string, ...xs: readonly number[]) => xs.map(x => box(x, 54, 20, 32, 8, color)).join('');
const pane = (x: number, y: number, width: number) => box(x, y, width, 28, 6, '#BFEBFB', '#A83236', 4);

const scales = (...spots: readonly (readonly [number, number])[]) =>
  spots.map(([x, y]) => shape(`M${x} ${y - 17}l13 17-13 17-13-17z`, '#2C8A3B')).join('');

/** The end of the bellows, and the wood beside it. */
const cheek = (side: 1 | -1) =>
  box(side * 44, 0, 84, 138, 18, '#D8343F', '#8A2A2E') + box(side * 5, 0, 14, 116, 4, C.sun);
/** In a striped sock. */
const leg = (y: number) =>
  box(52, y, 56, 26, 0, '#fff') +
  [36, 52, 68].map(x => box(x, y, 8, 26, 0, '#F4575B')).join('') +
  pic('running-shoe', 100, y - 4, 54, { turn: -90 });

const castor = (x: number) => disc(x, 60, 13, '#2B3746') + disc(x, 60, 5, '#C3D0DE');

const LONGS = {
  'measuring-bench': [
    shape(
      'M2 50H-50Q-132 48 -131 -30Q-128 -102 -66 -109Q-46 -112 -52 -121Q-60 -129 -98 -126Q-106 -134 -96 -139Q-20 -150 -22 -112Q-24 -72 -64 -69Q-86 -64 -74 -50H2Z',
      '#3FB34F',
    ) + scales([-22, -14], [-22, 26], [-60, 6], [-100, -24], [-84, -78]),
    stroke('M100 8H122L130 0M122 8L130 16', C.red, 5) +
      shape('M-2 -50H30Q108 -46 108 0T30 50H-2Z', '#3FB34F') +
      stroke('M104 16Q84 28 56 22', '#2C8A3B', 5) +
      scales([16, -14], [16, 26]) +
      eye(58, -22, 15),
  ],
  'accordion-bench': [
    stroke('M-84 -44Q-116 0 -84 44', '#3A2216', 12) +
      cheek(-1) +
      [-66, -44, -22].map(x => [-45, -15, 15, 45].map(y => disc(x, y, 7, '#fff')).join('')).join(''),
    cheek(1) +
      [-45, -15, 15, 45].map(y => box(30, y, 22, 8, 4, C.sun)).join('') +
      box(88, 0, 66, 144, 8, '#fff', '#3A2216', 4) +
      [-48, -24, 0, 24, 48].map(y => stroke(`M57 ${y}H119`, '#3A2216', 3)).join('') +
      [-48, -24, 24, 48].map(y => box(74, y, 34, 12, 2, '#3A2216')).join(''),
  ],
  'bus-bench': [
    shape('M2 -50H-76Q-92 -50 -92 -34V50H2Z', C.red) +
      pane(-44, -24, 70) +
      pane(-44, 18, 70) +
      wheel(-40) +
      box(-90, 36, 8, 16, 3, C.sun),
    shape('M-2 -50H76Q96 -50 98 -30L104 50H-2Z', C.red) +
      pane(28, -24, 48) +
      pane(80, -24, 32) +
      pic('man-pilot-medium', 78, 14, 44) +
      `<rect x="56" y="0" width="44" height="34" rx="6" fill="#BFEBFB" fill-opacity=".16" stroke="#A83236" stroke-width="4"/>` +
      box(26, 26, 28, 44, 5, '#BFEBFB', '#A83236', 4) +
      wheel(62) +
      disc(102, 40, 8, C.sun),
  ],
  'log-bench': [
    shape('M2 -50L-14 -62L-26 -44L-42 -52L-52 -32L-66 -36L-76 -14L-126 34Q-60 52 2 50Z', '#3F9A55') +
      legs('#2C7A40', -22, -52),
    shape('M-2 -4H112V20H-2Z', '#A8303A') +
      [20, 42, 64, 86, 106].map(x => shape(`M${x - 8} -2h16l-8 15z`, '#fff')).join('') +
      shape('M-2 -50Q12 -74 34 -70Q54 -66 54 -40L112 -24Q132 -16 122 0H-2Z', '#3F9A55') +
      shape('M-2 14H116Q122 40 92 42L-2 50Z', '#3F9A55') +
      legs('#2C7A40', 18) +
      disc(110, -14, 4, '#1F5A30') +
      eye(34, -50, 13),
  ],
  'magic-bench': [
    stroke('M-34 -8Q-30 -28 -38 -44', C.red, 17) +
      pic('waving-hand-medium', -40, -56, 38, { turn: -10 }) +
      oval(-42, 0, 20, 15, '#A56C43') +
      pic('woman-medium', -82, 0, 92, { turn: -90 }) +
      shape('M-24 -44Q-42 -40 -44 -18Q-36 0 -44 18Q-42 40 -24 44Z', C.red) +
      stroke('M-44 -18Q-36 0 -44 18', '#fff', 6) +
      castor(-22) +
      box(-10, 0, 24, 100, 0, '#7A4FC4') +
      box(-22, 0, 12, 108, 4, C.sun),
    leg(-24) + leg(24) + castor(22) + box(10, 0, 24, 100, 0, '#7A4FC4') + box(22, 0, 12, 108, 4, C.sun),
  ],
  'dog-bench': [
    stroke('M-46 -30Q-92 -34 -96 -66', '#8A5A30', 14) +
      legs('#8A5A30', -40, -14) +
      shape('M2 -50H-20Q-66 -46 -66 4Q-66 50 -20 50H2Z', '#B9814F'),
    legs('#8A5A30', 14, 40) +
      shape('M-2 -50L20 -66H64Q84 -66 86 -46L118 -34Q128 -28 122 -14Q112 2 70 2Q62 50 30 50H-2Z', '#B9814F') +
      disc(120, -28, 9, '#1C1C1C') +
      stroke('M112 -8Q96 -2 84 -8', '#5E3A22', 4) +
      eye(72, -40, 9) +
      shape('M20 -64Q50 -62 46 -22Q42 2 24 -2Q6 -8 14 -40Z', '#8A5A30'),
  ],
  'cat-bench': [
    stroke('M-46 10Q-104 14 -96 -28T-112 -60', '#E8862A', 16) +
      legs('#D9741A', -40, -14) +
      shape('M2 -50H-20Q-64 -46 -64 4Q-64 50 -20 50H2Z', '#FFA23A') +
      stroke('M-22 -46V-20M-42 -36V-14', '#D9741A', 8),
    legs('#D9741A', 14, 40) +
      shape('M-2 -50H40V50H-2Z', '#FFA23A') +
      shape('M22 -34L20 -72L50 -52ZM104 -34L106 -72L76 -52Z', '#FFA23A') +
      `<ellipse cx="63" cy="-12" rx="52" ry="44" fill="#FFB45C"/>` +
      stroke('M63 -54V-38M48 -50V-38M78 -50V-38', '#D9741A', 6) +
      eye(44, -16, 11) +
      eye(80, -16, 11) +
      shape('M56 2H70L63 10Z', '#E5508F') +
      stroke('M63 10Q56 20 48 14M63 10Q70 20 78 14M22 6L-2 2M22 14L0 20M104 6L126 2M104 14L124 20', '#8A4A10', 3.5),
  ],
  'shark-bench': [
    shape('M2 -50Q-50 -40 -84 -10L-126 -62Q-112 -4 -126 52L-84 14Q-50 42 2 50Z', '#6D8DB0') +
      shape('M2 -48L-46 -72L-30 -36Z', '#46638A'),
    shape('M26 6L122 -4L98 30L46 32Z', '#A8303A') +
      [44, 62, 80].map(x => shape(`M${x - 9} 32h18l-9 -13z`, '#fff')).join('') +
      shape('M-2 0L26 4L46 26L100 24Q90 50 -2 50Z', '#6D8DB0') +
      shape('M34 40Q66 40 98 28Q84 50 20 50Z', '#E8F1FA') +
      shape('M-2 -50Q78 -50 128 -4L112 2L26 8H-2Z', '#6D8DB0') +
      [48, 66, 84, 102].map(x => shape(`M${x - 9} 4h18l-9 13z`, '#fff')).join('') +
      stroke('M12 -26V-6M24 -26V-6', '#46638A', 5) +
      eye(62, -22, 10),
  ],
};
export type Long = keyof typeof LONGS;

const SIDES = ['left', 'right'] as const;
export const longs = Object.fromEntries(
  Object.entries(LONGS).flatMap(([name, ends]) =>
    SIDES.map((side, i) => [
      `${side}-${name}`,
      drawing(2 * WIDTH, name === 'measuring-bench' && !i ? TAIL : HEIGHT, ends[i]),
    ]),
  ),
) as Record<`${(typeof SIDES)[number]}-${Long}`, ReturnType<typeof drawing>>;
