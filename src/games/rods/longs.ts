// The things that are too short for the rods at first: a crocodile, a bus, an accordion. The rods become their middle. Each end
// is drawn outwards from its joint at (0, 0), where it is 100 high.
import { bust, headOf } from '../../../drawing/friends';
import { closed, eyes, type FriendMood, MOUTH } from '../../../drawing/friends/parts';
import { box, C, disc, drawing, shape, stroke } from '../../../drawing/kit';
import type { FriendName } from '../../widgets/friends/kinds';

const WIDTH = 132;
const HEIGHT = 150;
/** The height of the snake's tail, which winds upwards. */
const TAIL = 300;

/** Draws an eye seen from the side. */
const eye = (mood: FriendMood, x: number, y: number, r: number) =>
  mood === 'laughs'
    ? stroke(`M${x - r} ${y + 4}q${r} ${-1.5 * r} ${2 * r} 0`, '#1C1C1C', r / 2.5)
    : disc(x, y, r, '#fff') + disc(x + r / 3, y, r / 2, '#1C1C1C');
/** Draws the head of a friend on a body that can be stretched. */
const head = (name: FriendName, mood: FriendMood) =>
  `<g transform="translate(62 6) scale(1.2)">${headOf(name, mood)}</g>`;
/** Draws the chest below a head. */
const chest = (color: string) => shape('M-2 -50H10Q50 -50 50 -10V30Q50 50 30 50H-2Z', color);
const wheel = (x: number) => disc(x, 52, 18, '#2B3746') + disc(x, 52, 8, '#C3D0DE');
const legs = (color: string, ...xs: readonly number[]) => xs.map(x => box(x, 54, 20, 32, 8, color)).join('');
const pane = (x: number, y: number, width: number) => box(x, y, width, 28, 6, '#BFEBFB', '#A83236', 4);

const scales = (...spots: readonly (readonly [number, number])[]) =>
  spots.map(([x, y]) => shape(`M${x} ${y - 17}l13 17-13 17-13-17z`, '#2C8A3B')).join('');

/** Draws one end of the accordion's bellows, with the wood beside it. */
const cheek = (side: 1 | -1) =>
  box(side * 48, 0, 92, 138, 18, '#D8343F', '#8A2A2E') + box(side * 5, 0, 14, 116, 4, C.sun);
const face = (mood: FriendMood) =>
  mood === 'laughs' ? closed(-11, -1, '#fff') + MOUTH.laughs : eyes(0, -15, 16, 12.5) + MOUTH.waits;
/** Draws the magician's assistant's leg in a striped sock. */
const leg = (y: number) =>
  box(52, y, 56, 26, 0, '#fff') +
  [36, 52, 68].map(x => box(x, y, 8, 26, 0, '#F4575B')).join('') +
  box(91, y - 6, 24, 40, 11, '#7A4FC4') +
  box(104, y - 6, 7, 40, 3, C.sun);

const castor = (x: number) => disc(x, 60, 13, '#2B3746') + disc(x, 60, 5, '#C3D0DE');

/** The drawing of an end. One with a face depends on the mood. */
type End = string | ((mood: FriendMood) => string);

const LONGS = {
  'measuring-bench': [
    shape(
      'M2 50H-50Q-132 48 -131 -30Q-128 -102 -66 -109Q-46 -112 -52 -121Q-60 -129 -98 -126Q-106 -134 -96 -139Q-20 -150 -22 -112Q-24 -72 -64 -69Q-86 -64 -74 -50H2Z',
      '#3FB34F',
    ) + scales([-22, -14], [-22, 26], [-60, 6], [-100, -24], [-84, -78]),
    mood =>
      stroke('M100 8H122L130 0M122 8L130 16', C.red, 5) +
      shape('M-2 -50H30Q108 -46 108 0T30 50H-2Z', '#3FB34F') +
      (mood === 'laughs'
        ? shape('M106 8Q84 20 48 14Q58 40 82 36Q102 30 106 8Z', '#8C2340')
        : stroke('M104 16Q84 28 56 22', '#2C8A3B', 5)) +
      scales([16, -14], [16, 26]) +
      eye(mood, 58, -18, 15),
  ],
  'accordion-bench': [
    stroke('M-90 -44Q-120 0 -90 44', '#3A2216', 12) +
      cheek(-1) +
      [-66, -44, -22].map(x => [-45, -15, 15, 45].map(y => disc(x, y, 7, '#fff')).join('')).join(''),
    mood =>
      cheek(1) +
      `<g transform="translate(37 4) scale(0.8)">${face(mood)}</g>` +
      box(92, 0, 56, 144, 8, '#fff', '#3A2216', 4) +
      [-48, -24, 0, 24, 48].map(y => stroke(`M66 ${y}H118`, '#3A2216', 3)).join('') +
      [-48, -24, 24, 48].map(y => box(80, y, 28, 12, 2, '#3A2216')).join(''),
  ],
  'bus-bench': [
    shape('M2 -50H-76Q-92 -50 -92 -34V50H2Z', C.red) +
      pane(-44, -24, 70) +
      pane(-44, 18, 70) +
      wheel(-40) +
      box(-90, 36, 8, 16, 3, C.sun),
    mood =>
      shape('M-2 -50H76Q96 -50 98 -30L104 50H-2Z', C.red) +
      box(69, -6, 62, 64, 10, '#BFEBFB', '#A83236', 4) +
      `<g transform="translate(69 -4) scale(0.62)">${bust('bear', mood)}</g>` +
      box(18, 0, 28, 76, 5, '#BFEBFB', '#A83236', 4) +
      wheel(62) +
      disc(102, 40, 8, C.sun),
  ],
  'log-bench': [
    shape('M2 -50L-14 -62L-26 -44L-42 -52L-52 -32L-66 -36L-76 -14L-126 34Q-60 52 2 50Z', '#3FC46C') +
      legs('#27994F', -22, -52),
    mood => legs('#27994F', 18, 46) + chest('#3FC46C') + head('crocodile', mood),
  ],
  'magic-bench': [
    mood =>
      box(-34, 0, 24, 58, 10, '#fff') +
      `<g transform="translate(-58 0) rotate(-90) scale(1.15)">${headOf('girl', mood)}</g>` +
      castor(-22) +
      box(-10, 0, 24, 100, 0, '#7A4FC4') +
      box(-22, 0, 12, 108, 4, C.sun),
    leg(-24) + leg(24) + castor(22) + box(10, 0, 24, 100, 0, '#7A4FC4') + box(22, 0, 12, 108, 4, C.sun),
  ],
  'dog-bench': [
    stroke('M-46 -30Q-92 -34 -96 -66', '#B97B45', 14) +
      legs('#B97B45', -40, -14) +
      shape('M2 -50H-20Q-66 -46 -66 4Q-66 50 -20 50H2Z', '#F6E3C5'),
    mood => legs('#B97B45', 14, 40) + chest('#F6E3C5') + head('dog', mood),
  ],
  'cat-bench': [
    stroke('M-46 10Q-104 14 -96 -28T-112 -60', '#DB8526', 16) +
      legs('#DB8526', -40, -14) +
      shape('M2 -50H-20Q-64 -46 -64 4Q-64 50 -20 50H2Z', '#F7A94B') +
      stroke('M-22 -46V-20M-42 -36V-14', '#DB8526', 8),
    mood => legs('#DB8526', 14, 40) + chest('#F7A94B') + head('cat', mood),
  ],
  'shark-bench': [
    shape('M2 -50Q-50 -40 -84 -10L-126 -62Q-112 -4 -126 52L-84 14Q-50 42 2 50Z', '#6D8DB0') +
      shape('M2 -48L-46 -72L-30 -36Z', '#46638A'),
    mood =>
      shape('M26 6L122 -4L98 30L46 32Z', '#A8303A') +
      [44, 62, 80].map(x => shape(`M${x - 9} 32h18l-9 -13z`, '#fff')).join('') +
      shape('M-2 0L26 4L46 26L100 24Q90 50 -2 50Z', '#6D8DB0') +
      shape('M34 40Q66 40 98 28Q84 50 20 50Z', '#E8F1FA') +
      shape('M-2 -50Q78 -50 128 -4L112 2L26 8H-2Z', '#6D8DB0') +
      [48, 66, 84, 102].map(x => shape(`M${x - 9} 4h18l-9 13z`, '#fff')).join('') +
      stroke('M12 -26V-6M24 -26V-6', '#46638A', 5) +
      eye(mood, 62, -22, 12),
  ],
} satisfies Record<string, readonly [End, End]>;
export type Long = keyof typeof LONGS;

const SIDES = ['left', 'right'] as const;
const inMood = (end: End, mood: FriendMood) => (typeof end === 'string' ? end : end(mood));
/** Both ends of each thing, and the end with the face a second time, laughing. */
export const longs = Object.fromEntries(
  Object.entries<readonly End[]>(LONGS).flatMap(([name, ends]) => {
    const draw = (end: End, mood: FriendMood = 'waits') =>
      drawing(2 * WIDTH, name === 'measuring-bench' && end === ends[0] ? TAIL : HEIGHT, inMood(end, mood));
    const withFace = ends.find(end => typeof end !== 'string')!;
    return [
      ...ends.map((end, i) => [`${SIDES[i]}-${name}`, draw(end)] as const),
      [`glad-${name}`, draw(withFace, 'laughs')] as const,
    ];
  }),
) as Record<`${(typeof SIDES)[number] | 'glad'}-${Long}`, ReturnType<typeof drawing>>;
