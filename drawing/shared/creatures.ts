// Gifts, the cats on worktops, the guests at their plates, and the crocodile that compares.
import { box, disc, drawing, each, oval, pic, shape, stroke } from '../kit';

/** An eye that looks to the right. */
export const eye = (x: number, y: number, r: number) =>
  disc(x, y, r, '#fff') + disc(x + r * 0.2, y, r * 0.58, '#1C1C1C') + disc(x + r * 0.35, y - r * 0.3, r * 0.2, '#fff');

/** A crocodile that is much longer than high, seen from the side. */
export const longCrocodile =
  shape('M-420 70Q-300-6-150-8V64Q-250 74-420 70Z', '#3DBB62') +
  box(20, 30, 380, 72, 26, '#3DBB62') +
  each(9, i => shape(`M${-150 + 36 * i}-2l17-20 17 20z`, '#20834A')) +
  [-120, 150].map(x => box(x, 78, 34, 46, 12, '#20834A') + box(x + 10, 96, 50, 14, 7, '#20834A')).join('') +
  box(296, 22, 220, 34, 17, '#3DBB62') +
  box(288, 52, 196, 26, 13, '#20834A') +
  each(6, i => shape(`M${230 + 28 * i} 38l9 13 9-13z`, '#fff')) +
  disc(204, -4, 24, '#3DBB62') +
  eye(206, -6, 15) +
  disc(394, 14, 5, '#20834A');

const gift = (name: string) => drawing(64, 64, pic(name, 0, 0, 62));
const gifts = {
  'gift-tub': drawing(
    124,
    76,
    [-40, -18, 6, 30, 46].map((x, i) => disc(x, -16 - 4 * (i % 2), 13, i % 2 ? '#DDF3FE' : '#fff')).join('') +
      shape('M-56-14H56L46 30Q44 35 38 35H-38Q-44 35-46 30Z', '#D3A578') +
      stroke('M-53 4H53M-49 20H49', '#A56E46', 5),
  ),
  'gift-chocolate': gift('chocolate-bar'),
  'gift-nut': gift('chestnut'),
  'gift-juice': gift('beverage-box'),
  'gift-kite': gift('kite'),
};

/** The colours of the fur, its stripes, its shaded side, and the head. */
export const FURS = {
  grey: ['#3D4558', '#586280', '#2E3445', '#4A546E'],
  ginger: ['#E08A3C', '#C46C22', '#C97728', '#F09C4E'],
  white: ['#EDEFF5', '#D3D8E4', '#C9CFDD', '#FFFFFF'],
  brown: ['#8A5A38', '#6B4227', '#724628', '#A06B45'],
} as const;
const closedEyes = (ink: string) => stroke('M-58 -8q6 6 12 0M-28 -8q6 6 12 0', ink, 4);
/** Open eyes and a laughing mouth. */
const AWAKE =
  [-52, -22]
    .map(x => disc(x, -8, 9, '#C9F27B') + oval(x, -8, 3.4, 7.5, '#1C1C1C') + disc(x + 2, -11, 1.8, '#fff'))
    .join('') + shape('M-45 6h16q-1 10 -8 10t-8 -10Z', '#8C2340');
/** Draws a cat seen from above. */
const cat = ([fur, stripes, shade, head]: readonly string[], face: string) =>
  drawing(
    132,
    92,
    `<g transform="scale(.78)">${
      oval(9, 1, 61, 43, fur) +
      stroke('M22 -39Q33 -22 25 -4M41 -34Q53 -18 43 0M58 -22Q66 -10 58 4', stripes, 6) +
      stroke('M62 12Q46 48 8 43', shade, 17) +
      stroke('M6 43H-6', '#F4F7FB', 17) +
      shape('M-66 -16L-68 -45L-42 -33ZM-28 -33L-6 -45L-8 -16Z', head) +
      shape('M-61 -24L-62 -37L-50 -31ZM-21 -31L-11 -38L-12 -24Z', '#F2A7C9') +
      oval(-37, -8, 33, 27, head) +
      oval(-37, 6, 14, 10, '#F4F7FB') +
      face +
      shape('M-41 1h8l-4 5z', '#F2A7C9')
    }</g>`,
  );
type CatFur = keyof typeof FURS;
/** One of these cats lies on each worktop. It sleeps until the answer is right. */
export const cats = Object.fromEntries(
  Object.entries(FURS).flatMap(([fur, tones]) => [
    [`cat-${fur}`, cat(tones, closedEyes(fur === 'white' ? '#5B7694' : '#F4F7FB'))],
    [`cat-${fur}-awake`, cat(tones, AWAKE)],
  ]),
) as Record<`cat-${CatFur}` | `cat-${CatFur}-awake`, ReturnType<typeof drawing>>;

const GREEN = { skin: '#3FC46C', shade: '#27994F' };

/**
 * Draws a jaw that points to the right, its hinge 30 pixels from the left edge. The game lays one line of the sign "<" on it.
 */
const jaw = (color: string, side: 1 | -1, more: string) => {
  const fangs = [62, 92, 122, 152].map(x => `M${x - 10} ${side * 14}L${x} ${side * 36}L${x + 10} ${side * 14}Z`);
  return drawing(
    234,
    120,
    `<g transform="translate(-87 0)"><path d="${fangs.join('')}" fill="#fff" stroke="#5FA877" stroke-width="3"/>${stroke('M0 0H178', color, 40)}${more}</g>`,
  );
};

/** The body below the hinge of the jaws. */
const crocodileBody = drawing(
  176,
  236,
  stroke('M-8 62Q-62 78-70 22', GREEN.shade, 26) +
    shape('M-80 8L-66-14L-54 12Z', GREEN.shade) +
    stroke('M-6-92L6 0', GREEN.shade, 44) +
    `<ellipse cx="14" cy="22" rx="50" ry="66" fill="${GREEN.skin}"/><ellipse cx="24" cy="30" rx="32" ry="46" fill="#E4F7B8"/>` +
    stroke('M2 8H46M-4 26H52M0 44H48', '#BFE08A', 4) +
    [-14, 46].map(x => `<ellipse cx="${x}" cy="80" rx="26" ry="12" fill="${GREEN.shade}"/>`).join('') +
    stroke('M56 4L80-8', GREEN.shade, 16),
);

export const creatures = {
  ...gifts,
  'crocodile-upper': jaw(
    GREEN.skin,
    1,
    disc(54, -26, 26, GREEN.skin) +
      disc(54, -30, 18, '#fff') +
      disc(60, -29, 10, '#1C1C1C') +
      disc(63, -33, 3, '#fff') +
      disc(182, -14, 4, GREEN.shade) +
      disc(168, -15, 4, GREEN.shade),
  ),
  'crocodile-lower': jaw(GREEN.shade, -1, ''),
  'crocodile-body': crocodileBody,
};
