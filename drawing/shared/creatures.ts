// The animals that watch the child, without the eyes that the game moves, and the crocodile in two jaws.
import { css } from '../../src/widgets/colours';
import { FUR } from '../../src/widgets/fur';
import { C, disc, drawing, oval, pic, shape, stroke } from '../kit';

interface Coat {
  skin: string;
  shade: string;
  belly: string;
  feet?: string;
}

export const both = (draw: (side: 1 | -1) => string) => draw(-1) + draw(1);

/** `behind` is their tail or ears, `face` lies on the head. */
export type Animal = readonly [coat: Coat, behind: string, face: string];

const ARMS = {
  down: [29, 22, 8, 17, -18],
  /** They hold something over the head. */
  up: [41, -12, 8, 33, 15],
  /** For joy. */
  wide: [37, 6, 8.5, 23, 38],
} as const;

/** All sit alike, so that one pair of eyes fits them. */
export const sitting = (
  [{ skin, shade, belly, feet = shade }, behind, face]: Animal,
  arms: keyof typeof ARMS | undefined,
  more = '',
) => {
  const [aside, y, wide, high, turn] = arms ? ARMS[arms] : [0, 0, 0, 0, 0];
  return (
    behind +
    both(side => oval(side * 15, 49, 14, 6, feet)) +
    oval(0, 24, 31, 28, skin) +
    oval(0, 29, 20, 20, belly) +
    both(side => oval(side * aside, y, wide, high, shade, side * turn)) +
    oval(0, -14, 37, 31, skin) +
    face +
    more
  );
};
const host = (size: number, ...look: Parameters<typeof sitting>) =>
  drawing(110 * size, 110 * size, `<g transform="scale(${size})">${sitting(...look)}</g>`);

/** Two eyes that look a little down, so far from their middle. */
export const eyes = (x: number, y: number, apart: number, r: number) =>
  both(
    side =>
      disc(x + side * apart, y, r, '#fff') +
      disc(x + side * apart, y + r * 0.15, r * 0.58, '#1C1C1C') +
      disc(x + side * apart + r * 0.2, y - r * 0.12, r * 0.18, '#fff'),
  );

export const smile = (y: number, ink: string) => stroke(`M-8 ${y}Q0 ${y + 8} 8 ${y}`, ink, 3.5);
export const ears = (x: number, y: number, r: number, fill: string, inside: string) =>
  both(side => disc(side * x, y, r, fill) + disc(side * x, y, r * 0.6, inside));
const teeth = shape('M-6 7H6V15q0 2-2 2H-4q-2 0-2-2Z', '#fff') + stroke('M0 8V16', '#C9DCEF', 1.5);
/** A beak seen from the front. */
const beak = (w: number, low: number) =>
  shape(`M${-w} -3Q0 -14 ${w} -3Q${w * 0.5} ${low} 0 ${low}Q${-w * 0.5} ${low} ${-w} -3Z`, C.sun) +
  stroke(`M${-w + 2} -2Q0 4 ${w - 2} -2`, C.sunDark, 2.5);

export const animals = {
  panda: [
    { skin: '#FFFFFF', shade: '#3C3A47', belly: '#F1F0F5' },
    ears(29, -39, 13, '#3C3A47', '#5B5868'),
    both(side => oval(side * 18, -12, 17, 19, '#3C3A47', side * 30)) +
      oval(0, 2, 6, 4, '#3C3A47') +
      smile(7, '#3C3A47'),
  ],
  mouse: [
    { skin: '#C6C0D2', shade: '#A9A1B8', belly: '#EFEBF5', feet: '#F59AB5' },
    stroke('M26 44Q52 46 48 18', '#F59AB5', 5) + ears(33, -36, 18, '#A9A1B8', '#F8BCCD'),
    oval(0, 2, 6, 4.5, '#E5508F') + teeth + stroke('M-16 4L-34 1M-16 8L-32 11M16 4L34 1M16 8L32 11', '#8F87A0', 2),
  ],
  owl: [
    { skin: '#A9744C', shade: '#84552F', belly: '#F3DDBB', feet: C.sun },
    '',
    both(side => shape(`M${side * 36} -53Q${side * 38} -30 ${side * 30} -24L${side * 8} -40Z`, '#84552F')) +
      both(side => disc(side * 16, -15, 19, '#F3DDBB')) +
      shape('M-7 -6H7L0 9Z', C.sun) +
      stroke('M-8 24l4 4 4-4 4 4 4-4M-8 35l4 4 4-4 4 4 4-4', '#C99B6C', 2.5),
  ],
  beaver: [
    { skin: '#A66C42', shade: '#81502C', belly: '#D9AC7F' },
    oval(40, 32, 10, 22, '#5E3A22', 22) +
      stroke('M34 22l14 6M32 32l15 6M34 14l14 6', '#81502C', 2.5) +
      ears(30, -36, 10, '#81502C', '#D9AC7F'),
    oval(0, 7, 17, 11, '#D9AC7F') +
      oval(0, 0, 7, 5, '#3B2416') +
      shape('M-7 10H7V21q0 2-2 2H-5q-2 0-2-2Z', '#fff') +
      stroke('M0 11V22', '#C9DCEF', 1.5),
  ],
  rooster: [
    { skin: '#FFF6E8', shade: '#E9D3B4', belly: '#FFFFFF', feet: C.sunDark },
    shape('M20 40Q58 40 50 -8Q42 6 36 8Q40 -6 32 -12Q30 14 18 20Z', '#2E9E68') +
      both(side => disc(side * 7, -46, 8, '#F4575B')) +
      disc(0, -47, 8, '#F4575B'),
    oval(-5, 12, 5, 8, '#F4575B') + oval(5, 12, 5, 8, '#F4575B') + beak(10, 10),
  ],
  duck: [
    { skin: '#FFD84A', shade: css(FUR.duck), belly: '#FFE98F', feet: '#FF8A2B' },
    stroke('M0 -44Q2 -54 10 -51', '#F2B92B', 5),
    oval(0, 4, 19, 9, '#FF8A2B') + stroke('M-16 3Q0 10 16 3', '#D3541D', 2.5),
  ],
  squirrel: [
    { skin: '#E88B45', shade: css(FUR.squirrel), belly: '#FFE7CB' },
    shape('M14 48Q60 50 52 8Q50 -16 34 -12Q46 4 30 16Q18 24 14 48Z', '#C66A28') +
      both(side => shape(`M${side * 36} -54Q${side * 40} -34 ${side * 30} -26L${side * 14} -38Z`, '#C66A28')),
    oval(0, 6, 15, 10, '#FFE7CB') + oval(0, 0, 5, 4, '#5E2F10') + teeth,
  ],
  parrot: [
    { skin: '#F4575B', shade: css(FUR.parrot), belly: C.sun, feet: '#5B7694' },
    shape('M-10 40L-4 55H12L10 40Z', '#2F86D6') + stroke('M0 -42Q-4 -54 -12 -52M4 -42Q6 -52 14 -51', '#F4575B', 6),
    both(side => disc(side * 16, -15, 18, '#FFF6E8')) + shape('M-10 -4Q0 -14 10 -4Q10 8 0 16Q-10 8 -10 -4Z', '#3C4A5E'),
  ],
} satisfies Record<string, Animal>;

/** Eyes shut with joy. They are seen on dark fur, too. */
const LAUGHING = both(
  side => disc(side * 16, -15, 12.5, '#fff') + stroke(`M${side * 16 - 7} -12q7 -9 14 0`, '#1C1C1C', 4.5),
);
/** Who comes near is drawn larger. */
const SIZES: Readonly<Record<string, number>> = {
  parrot: 1.6,
  squirrel: 1.6,
  owl: 1.6,
  duck: 1.75,
  panda: 1.6,
  rooster: 1.6,
};
const hosts = Object.fromEntries(
  Object.entries(animals).flatMap(([name, animal]) => [
    [`host-${name}`, host(SIZES[name] ?? 1, animal, 'down')],
    [`host-${name}-glad`, host(SIZES[name] ?? 1, animal, 'up', LAUGHING)],
    // Arms round something are drawn in the game.
    ...(name in FUR ? [[`host-${name}-holds`, host(SIZES[name] ?? 1, animal, undefined, LAUGHING)]] : []),
  ]),
) as Record<`host-${keyof typeof animals}${'' | '-glad'}`, ReturnType<typeof drawing>>;

const gift = (name: string) => drawing(64, 64, pic(name, 0, 0, 62));
const gifts = {
  /** A bath for somebody who likes water. */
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
  'gift-book': gift('green-book'),
};

/** Fur, its stripes, its shaded side, and the head. */
export const FURS = {
  grey: ['#3D4558', '#586280', '#2E3445', '#4A546E'],
  ginger: ['#E08A3C', '#C46C22', '#C97728', '#F09C4E'],
  white: ['#EDEFF5', '#D3D8E4', '#C9CFDD', '#FFFFFF'],
  brown: ['#8A5A38', '#6B4227', '#724628', '#A06B45'],
} as const;
/** Closed eyes are two bows, open ones look up at the child. */
const LIDS = (ink: string) => stroke('M-58 -8q6 6 12 0M-28 -8q6 6 12 0', ink, 4);
const LOOKS = [-52, -22]
  .map(x => disc(x, -8, 9, '#C9F27B') + oval(x, -8, 3.4, 7.5, '#1C1C1C') + disc(x + 2, -11, 1.8, '#fff'))
  .join('');
/** From above, as all on a worktop. */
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
type Fur = keyof typeof FURS;
/** Each worktop has one of them. It sleeps until the answer is right. */
export const cats = Object.fromEntries(
  Object.entries(FURS).flatMap(([fur, tones]) => [
    [`cat-${fur}`, cat(tones, LIDS(fur === 'white' ? '#5B7694' : '#F4F7FB'))],
    [`cat-${fur}-awake`, cat(tones, LOOKS)],
  ]),
) as Record<`cat-${Fur}` | `cat-${Fur}-awake`, ReturnType<typeof drawing>>;

const GREEN = { skin: '#3FC46C', shade: '#27994F' };

/** A jaw reaches from its hinge, 30 from the left edge, to the right. The game lays a line of the sign on it. */
const jaw = (color: string, side: 1 | -1, more: string) => {
  const fangs = [62, 92, 122, 152].map(x => `M${x - 10} ${side * 14}L${x} ${side * 36}L${x + 10} ${side * 14}Z`);
  return drawing(
    234,
    120,
    `<g transform="translate(-87 0)"><path d="${fangs.join('')}" fill="#fff" stroke="#B9D8BF" stroke-width="2"/>${stroke('M0 0H178', color, 40)}${more}</g>`,
  );
};

/** Stands below the hinge of the jaws. */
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

const guest = (name: string) => drawing(160, 160, pic(name, 0, 0, 152, { halo: true }));
/** Each sits at its own plate. */
const guests = {
  'guest-rabbit': guest('rabbit-face'),
  'guest-cat': guest('cat-face'),
  'guest-panda': guest('panda'),
  'guest-mouse': guest('mouse-face'),
};

export const creatures = {
  ...hosts,
  ...guests,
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
