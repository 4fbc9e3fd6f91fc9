// The grounds of grades 1 to 5, each painted in one colour. The things of a place stand or hang in a row along its wall or its
// horizon, and are drawn in the colour of the wall: they may go on behind a card, as wallpaper does. Other colours are left to
// what is played with and to the friends.
import { SCREEN } from '../../src/widgets/stage/screen';
import { blend, C, cloud, disc, drawing, each, inOneColour, pic, shape, stroke } from '../kit';
import { fade, rect, ripple } from './grounds';

/** The colour of the wall, and the darkest tone of what is drawn on it. */
export const PAINTS = {
  mint: ['#A8EDD9', '#5CC4A8'],
  blue: ['#B4DCFB', '#69AEE3'],
  rose: ['#FFCFC2', '#EE9079'],
  lime: ['#D3EBA6', '#98BF52'],
  leaf: ['#BDEBBE', '#72C278'],
  butter: ['#FFEBA6', '#E6BC45'],
  apricot: ['#FFDBB0', '#F0A75C'],
  periwinkle: ['#C3D5FD', '#86A5EE'],
  lilac: ['#DCD0FC', '#A78EEB'],
  pink: ['#FBCDE4', '#E88BB9'],
  peach: ['#FFD2B8', '#F09A66'],
} as const;
export type Paint = keyof typeof PAINTS;

// All that follows is drawn in greys; `room` and `land` give it its colour.

/**
 * Two ways to put things up along a wall: under a rail or on a shelf. A thing is held at `y`, and its middle is `middle` lower.
 */
const ROWS = {
  hung: { y: 62, middle: 49, holder: rect(0, 50, 960, 14, '#444'), string: stroke('M0 0V22', '#222', 4) },
  stood: { y: 146, middle: -37, holder: rect(0, 143, 960, 12, '#444'), string: '' },
};
type RowKind = keyof typeof ROWS;
const SIZE = 72;
/** The thing at this place has its own colours, and moves. Most tasks leave it in sight. */
const ALIVE = 7;
const placeOf = (i: number) => 48 + 96 * i;

const held = (way: RowKind, name: string) => ROWS[way].string + pic(name, 0, ROWS[way].middle, SIZE);
const row = (way: RowKind, names: readonly string[], gap: boolean) =>
  ROWS[way].holder +
  each(10, i =>
    gap && i === ALIVE
      ? ''
      : `<g transform="translate(${placeOf(i)} ${ROWS[way].y})">${held(way, names[i % names.length])}</g>`,
  );

const panel = rect(0, 350, 960, SCREEN.table - 350, '#888') + rect(0, 346, 960, 8, '#444');
/** The lower part of a wall. */
const LOW = {
  planks:
    panel +
    stroke(
      each(20, i => `M${48 * i} 356V434`),
      '#666',
      4,
    ),
  tiles: panel + stroke(`${each(16, i => `M${64 * i} 356V434`)}M0 394H960`, '#bbb', 4),
  bricks:
    panel +
    stroke(
      `M0 380H960M0 407H960${each(12, i => `M${80 * i} 356v24M${80 * i + 40} 380v27M${80 * i} 407v27`)}`,
      '#bbb',
      4,
    ),
};

/** The background of the things: light that falls on the wall, or windows. */
const BACK = {
  light: `<path d="M250 50H470L250 434H30ZM520 50H740L520 434H300Z" fill="#fff" opacity=".25"/>`,
  arches: each(4, i => `<path d="M${40 + 220 * i} 350V262a95 95 0 0 1 190 0V350Z" fill="#fff" opacity=".35"/>`),
  panes: stroke(
    'M0 250L480 110L960 250M160 204V434M320 157V434M480 110V434M640 157V434M800 204V434',
    '#fff',
    9,
    'opacity=".5"',
  ),
};

export interface RoomPlan {
  paint: Paint;
  /** The things that hang along the wall, again and again. The third of them is also the one that moves. */
  hung?: readonly string[];
  /** The things that stand there instead. */
  stood?: readonly string[];
  low?: keyof typeof LOW;
  back?: keyof typeof BACK;
}

/** Draws a room without its table. A `gap` is left for the thing that moves. */
export function room({ paint, hung, stood, low = 'planks', back = 'light' }: RoomPlan, gap = false) {
  const [wall, deep] = PAINTS[paint];
  const things = hung ? row('hung', hung, gap) : stood ? row('stood', stood, gap) : '';
  // The lightest parts of the things are still darker than the wall.
  const light = blend(wall, deep, 0.35);
  return (
    rect(0, 0, 960, SCREEN.table, wall) +
    BACK[back] +
    inOneColour(things, deep, light) +
    inOneColour(LOW[low], deep, wall)
  );
}

/** Draws the thing that moves in a room. It swings round the middle of its picture, where it is held. */
export const alive = ({ hung, stood }: RoomPlan) =>
  drawing(SIZE + 20, 180, hung ? held('hung', hung[2]) : held('stood', stood![2]));

export const ROOMS = {
  workshop: { paint: 'blue', hung: ['screwdriver', 'carpentry-saw', 'hammer', 'wrench', 'axe'] },
  bakery: { paint: 'rose', stood: ['bread', 'croissant', 'birthday-cake', 'pretzel', 'pie'], low: 'bricks' },
  kitchen: { paint: 'mint', hung: ['spoon', 'teapot', 'cooking', 'fork-and-knife', 'garlic'], low: 'tiles' },
  shed: { paint: 'lime', hung: ['onion', 'ear-of-corn', 'hot-pepper', 'garlic', 'carrot'] },
  greenhouse: { paint: 'leaf', stood: ['potted-plant', 'seedling', 'tulip', 'cactus', 'herb'], back: 'panes' },
  laboratory: { paint: 'butter', stood: ['test-tube', 'magnet', 'alembic', 'microscope', 'petri-dish'], low: 'tiles' },
  station: { paint: 'apricot', stood: ['luggage', 'backpack', 'umbrella', 'top-hat', 'package'], back: 'arches' },
  office: { paint: 'periwinkle', stood: ['books', 'trophy', 'telephone', 'globe-showing-asia-australia', 'radio'] },
  museum: { paint: 'lilac', stood: ['amphora', 'crown', 't-rex', 'moai', 'gem-stone'], back: 'arches' },
  tailor: { paint: 'pink', hung: ['dress', 'jeans', 't-shirt', 'scarf', 'socks'] },
  post: { paint: 'peach', stood: ['package', 'envelope', 'postal-horn', 'love-letter', 'postbox'] },
} satisfies Record<string, RoomPlan>;

export const tree = (x: number, floor: number, r: number) =>
  rect(x - r * 0.13, floor - r, r * 0.26, r, '#444') +
  disc(x - r * 0.45, floor - r * 1.3, r * 0.62, '#888') +
  disc(x + r * 0.45, floor - r * 1.3, r * 0.62, '#888') +
  disc(x, floor - r * 1.75, r * 0.8, '#888') +
  disc(x + r * 0.1, floor - r * 1.9, r * 0.4, '#ccc');
const poplar = (x: number, floor: number, h: number) =>
  `<ellipse cx="${x}" cy="${floor - h * 0.5}" rx="${h * 0.17}" ry="${h * 0.52}" fill="#888"/>`;
export const barn = (x: number, floor: number, w: number) =>
  `<g transform="translate(${x} ${floor}) scale(${w})">` +
  `${shape('M-.5 0V-.62L-.32-.86L0-1L.32-.86L.5-.62V0Z', '#999')}${shape('M-.18 0V-.42H.18V0Z', '#333')}${shape('M-.1-.58V-.74H.1V-.58Z', '#eee')}</g>`;
const silo = (x: number, floor: number, w: number) =>
  `<g transform="translate(${x} ${floor}) scale(${w})">` +
  `${shape('M-.5 0V-2A.5 .5 0 0 1 .5-2V0Z', '#aaa')}${shape('M-.5-1.5V-1.36H.5V-1.5Z', '#666')}</g>`;
const hay = (x: number, floor: number, w: number) =>
  shape(`M${x - w / 2} ${floor}q0 ${-w * 0.9} ${w / 2} ${-w * 0.9}t${w / 2} ${w * 0.9}z`, '#ddd');
const ship = (x: number, size: number) =>
  `<g transform="translate(${x} 288) scale(${size})">${shape('M-40 -14H40L28 6H-28Z', '#555')}${shape('M-3 -18V-84L-36 -18ZM4 -18V-70L34 -18Z', '#ccc')}</g>`;
const lighthouse =
  shape('M850 262l6-124h28l6 124z', '#eee') +
  shape('M853 176h34l2 30h-38zM850 226h40l2 26h-43z', '#555') +
  rect(853, 116, 34, 24, '#ccc') +
  shape('M846 118l24-24 24 24z', '#444');
const house = (x: number, w: number, h: number, wall: string, roof: string) =>
  rect(x, 370 - h, w, h, wall) +
  shape(`M${x - 8} ${370 - h}h${w + 16}l-14-28H${x + 6}z`, roof) +
  rect(x + 14, 390 - h, 24, 28, '#fff') +
  rect(x + w - 38, 390 - h, 24, 28, '#fff') +
  rect(x + w / 2 - 15, 322, 30, 48, roof);

const sky = fade(C.skyTop, C.skyLow) + cloud(150, 112, 100) + cloud(800, 104, 120);
const grass =
  shape('M0 312Q240 286 480 306T960 300V540H0Z', C.hill) + shape('M0 392Q300 352 620 384T960 372V540H0Z', C.meadow);
const fence = shape(
  `${each(15, i => `M${8 + 66 * i} 352l11-14l11 14v90h-22z`)}M0 366h960v10H0zM0 398h960v10H0z`,
  '#fff',
);

const water =
  rect(0, 290, 960, 250, '#6CC6F0') +
  rect(0, 290, 960, 6, '#BCE8FB') +
  shape('M0 372Q240 356 480 370T960 364V540H0Z', C.water) +
  [120, 520, 800].map(x => ripple(x, 340, 32)).join('') +
  [300, 700].map(x => ripple(x, 406, 34)).join('');

const swings = (x: number) =>
  stroke(`M${x - 46} 316L${x - 30} 196H${x + 30}L${x + 46} 316M${x - 12} 198V276M${x + 12} 198V276`, '#666', 7) +
  rect(x - 18, 274, 36, 8, '#333', 'rx="4"');

/** Grounds under the sky, without their table. */
export const land = {
  farm:
    sky +
    inOneColour(
      [24, 300, 340, 696].map((x, i) => poplar(x, 314, 96 + 12 * (i % 3))).join('') +
        [240, 530].map(x => tree(x, 314, 47)).join('') +
        [400, 452, 752].map((x, i) => hay(x, 314, 70 - 14 * (i % 2))).join('') +
        silo(182, 314, 34) +
        silo(812, 314, 32) +
        barn(100, 314, 112) +
        barn(620, 314, 96) +
        barn(884, 314, 120),
      '#4FA98A',
      '#D6F2E4',
    ) +
    grass +
    inOneColour(fence, '#5FB04E', '#B9E79F'),
  'orchard-rows':
    sky +
    inOneColour(
      each(9, i => tree(30 + 112 * i, 318, i % 2 ? 62 : 76)),
      '#3F9A58',
      '#B5E3A0',
    ) +
    grass,
  harbour:
    sky +
    inOneColour(
      shape('M-20 292Q60 236 190 292ZM700 292Q840 224 980 292Z', '#888') +
        lighthouse +
        ship(300, 0.9) +
        ship(450, 0.6) +
        ship(600, 1),
      '#3E9FD6',
      '#D9F3FF',
    ) +
    water,
  'harbour-sea': sky + water,
  playground:
    sky +
    inOneColour(
      [70, 640].map(x => pic('playground-slide', x, 254, 130)).join('') +
        pic('ferris-wheel', 400, 244, 160) +
        [220, 820].map(swings).join('') +
        [150, 300, 530, 740, 920].map((x, i) => tree(x, 314, 44 + 8 * (i % 2))).join(''),
      '#4FA98A',
      '#D6F2E4',
    ) +
    grass +
    shape('M0 410Q480 370 960 410V540H0Z', C.sand),
  shops:
    sky +
    inOneColour(
      house(-20, 120, 190, '#ccc', '#666') +
        house(114, 100, 140, '#eee', '#777') +
        house(228, 116, 106, '#bbb', '#555') +
        house(358, 104, 120, '#ddd', '#777') +
        house(476, 116, 96, '#ccc', '#666') +
        house(606, 108, 130, '#eee', '#777') +
        house(728, 100, 110, '#bbb', '#555') +
        house(842, 130, 180, '#ddd', '#666'),
      '#3E93CF',
      '#D3F0FF',
    ) +
    rect(0, 370, 960, 64, '#BFD3E6') +
    rect(0, 370, 960, 7, '#9DB9D6'),
};
