// The tiler's yard and what is laid there: terraces, walls, and whole houses. Beside the task something is finished with the right
// answer. The tiles are drawn by the games.
import { box, C, disc, drawing, goldfish, pic, stroke } from '../../../drawing/kit';
import { ripple } from '../../../drawing/shared/grounds';
import { lying, shape, tray, turned, worktop, yard } from '../../../drawing/shared/worktops';
import { BED } from './board';

const thing = (name: string, size: number, look?: Parameters<typeof pic>[4]) =>
  drawing(1.2 * size, 1.2 * size, pic(name, 0, 0, size, look));

/** The bed of sand, raked, in which a rectangle is to lie. */
const bed =
  tray('wall-yard', BED, 18) +
  [170, 212, 254, 296, 338, 380, 422].map(y => stroke(`M40 ${y}q94-16 188 0t188 0 188 0 188 0`, '#E8D3A3', 5)).join('');

// Tools and places of the yard, from above.
const mortar = (x: number, y: number) =>
  disc(x, y, 40, '#46566B') +
  disc(x, y, 33, '#7D8FA6') +
  disc(x, y, 28, '#B8C4D3') +
  stroke(`M${x - 14} ${y + 4}q8-12 16-2t14-4`, '#93A6BA', 5);
const trowel = (x: number, y: number, turn: number) =>
  turned(
    x,
    y,
    turn,
    shape('M-52 0L6-26Q14 0 6 26Z', '#B8C4D3') + box(22, 0, 26, 9, 4, '#7D8FA6') + box(54, 0, 46, 18, 9, '#E36A1E'),
  );
const level = (x: number, y: number, turn: number) =>
  turned(
    x,
    y,
    turn,
    box(0, 0, 168, 28, 6, C.sunDark) +
      box(0, -4, 168, 14, 5, C.sun) +
      box(0, 0, 40, 15, 7, '#9BDC6B') +
      box(4, 0, 9, 11, 5, '#fff'),
  );
const slabs = (x: number, y: number, turn: number) =>
  turned(x, y, turn, box(8, 8, 66, 66, 6, '#B8C4D3', '#7D8FA6', 4) + box(0, 0, 66, 66, 6, '#D5DFE9', '#93A6BA', 4));
const brick = (x: number, y: number, width: number) => box(x, y, width, 34, 5, '#D9695B', '#A8443B', 4);
const reel = (x: number, y: number, color: string) =>
  disc(x, y, 27, color) +
  stroke(`M${x - 18} ${y - 8}q18-14 36 0M${x - 20} ${y + 3}q20-14 40 0`, '#ffffff88', 3) +
  disc(x, y, 10, '#8A5A38');
/** A low wall along the upper side of the bed: one side is known, but for a brick. */
const GAP = 10;
const wall = Array.from({ length: 11 }, (_, i) => (i === GAP ? '' : brick(51 + i * 73.4, 108, 70))).join('');
/** Strings lie about: no side is known yet. */
const strings =
  stroke('M30 112Q120 60 196 104T322 92', '#F4575B', 5) +
  stroke('M640 96Q720 130 770 84T824 108', C.bar, 5) +
  reel(30, 108, '#F4575B');

const plant = lying(['potted-plant', 56, 100, 76]) + level(206, 82, -3);
const walls =
  box(0, 0, 84, 52, 4, '#FFF4DF', '#D9B284', 3) +
  box(-16, 8, 22, 34, 3, C.woodDark) +
  box(20, -2, 22, 20, 3, '#A9D4EE');

export const yards = {
  'cart-yard': yard('cart-yard', 'sand', mortar(60, 104), trowel(196, 82, 4)),
  house: drawing(90, 60, walls),
  roof: drawing(120, 50, shape('M-56 20L0 -22L56 20Z', '#D9695B') + box(28, -10, 14, 22, 2, '#A8443B')),

  'paved-yard': yard('paved-yard', 'boards', slabs(70, 104, -10), brick(190, 82, 84), brick(284, 82, 84)),
  tower: drawing(80, 100, [-30, 0, 30].map(y => box(0, y, 64, 27, 4, '#FFC83D', '#A86A00', 3)).join('')),
  heap: drawing(
    150,
    60,
    turned(-44, 8, -20, box(0, 0, 60, 26, 4, C.sun, '#A86A00', 3)) +
      turned(44, 8, 24, box(0, 0, 60, 26, 4, C.sun, '#A86A00', 3)) +
      turned(2, -6, 6, box(0, 0, 60, 26, 4, C.sun, '#A86A00', 3)),
  ),
  'wrecking-ball': drawing(
    60,
    110,
    stroke('M0 -52V0', '#46566B', 5) + disc(0, 24, 26, '#2B3746') + disc(-8, 16, 7, '#5B6D85'),
  ),

  'sorting-yard': yard('sorting-yard', 'sand', slabs(62, 100, -8), trowel(170, 104, 24)),
  bin: thing('wastebasket', 74),
  rubbish: thing('beverage-box', 52),

  /** Who finds x opens the safe. */
  'weigh-house': worktop('weigh-house', 'tiles'),
  safe: drawing(
    140,
    140,
    box(0, 0, 132, 132, 14, '#5B7694', '#3C5572', 7) +
      box(0, 0, 100, 100, 8, '#8FA1B8', '#5B7694', 4) +
      disc(0, 0, 28, '#C3D0DE', '#46566B', 5) +
      stroke('M0 -18V18M-18 0H18', '#46566B', 6),
  ),
  'open-safe': drawing(
    140,
    140,
    box(0, 0, 132, 132, 14, '#5B7694', '#3C5572', 7) +
      box(0, 0, 100, 100, 8, '#24303F') +
      [-28, -10, 8, 26].map((x, i) => disc(x, 34 - 12 * (i % 2), 12, C.sun, C.sunDark, 3)).join('') +
      pic('crown', 0, -6, 60),
  ),
  'search-house': worktop(
    'search-house',
    'tiles',
    lying(['footprints', 96, 100, 66, 90], ['footprints', 200, 84, 66, 80]),
  ),
  lens: thing('magnifying-glass-tilted-left', 84),
  door: thing('door', 130),
  found: drawing(130, 140, box(0, 0, 84, 128, 6, '#24303F') + pic('raccoon', 0, 24, 70)),

  terrace: yard(
    'terrace',
    'sand',
    lying(['crab', 60, 100, 72], ['spiral-shell', 164, 84, 44, -20], ['ice-cream', 256, 82, 50, 24]),
  ),
  parasol: thing('closed-umbrella', 76),
  'open-parasol': thing('umbrella-on-ground', 88),
  'pond-terrace': yard(
    'pond-terrace',
    'none',
    ripple(230, 96, 24),
    ripple(700, 124, 22),
    ripple(910, 86, 20),
    ripple(930, 250, 20),
    pic('lotus', 70, 100, 60),
    pic('lotus', 148, 122, 36),
    pic('lotus', 890, 122, 44),
  ),
  goldfish: thing('fish', 42, { paint: goldfish }),
  'tree-terrace': yard('tree-terrace', 'grass', plant, pic('deciduous-tree', 880, 96, 84)),
  apple: thing('red-apple', 24),
  thinker: thing('thinking-face', 50),
  idea: thing('light-bulb', 46),

  courtyard: yard(
    'courtyard',
    'grass',
    lying(['sunflower', 888, 108, 88]),
    tray('courtyard', { x: 210, y: 320, width: 404, height: 424 }, 18),
  ),
  butterfly: thing('butterfly', 48),
  'wall-yard': yard('wall-yard', 'sand', wall, bed),
  brick: drawing(74, 40, brick(0, 0, 70)),
  'string-yard': yard('string-yard', 'grass', strings, bed),
  kite: thing('kite', 74),
};
