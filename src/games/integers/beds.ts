// Where counters are multiplied and divided: a bed in each season, and something to eat for everybody.
import { box, disc, drawing, pic, stroke } from '../../../drawing/kit';
import { lying, shape, tray, worktop } from '../../../drawing/shared/worktops';
import { corners, each, thing } from './shelves';

// Multiplying: a bed in each season.

const hose =
  stroke('M-10 116Q60 60 118 96T250 84T318 150', '#2C8A3B', 13) +
  stroke('M-10 113Q60 57 118 93T250 81T315 147', '#63C05B', 4);

const pumpkin =
  [-30, 30, -16, 16, 0]
    .map((x, i) => `<ellipse cx="${x}" cy="8" rx="20" ry="32" fill="${i % 2 ? '#F28A1E' : '#FF9F38'}"/>`)
    .join('') + stroke('M0 -24Q2 -36 12 -38', '#4E8A36', 9);
const grin = shape(
  'M-28 -2L-8 -2L-18 -16ZM28 -2L8 -2L18 -16ZM-30 12Q0 44 30 12L18 20L10 12L0 22L-10 12L-18 20Z',
  '#FFE27A',
);

// Dividing: something to eat for everybody.

/** Who waits for one of the rows. */
const guest = (name: string) => drawing(120, 120, pic(name, 0, 0, 116));

export const multiplying = {
  'waits-garden-bed': guest('honeybee'),
  'waits-autumn-bed': guest('ghost'),
  'waits-winter-bed': guest('penguin'),
  'waits-desert-bed': guest('camel'),

  'garden-bed': worktop(
    'garden-bed',
    'grass',
    hose,
    lying(['potted-plant', 70, 96, 82]),
    tray('garden-bed', undefined, 16),
    ...corners('#A56E46', 11),
  ),
  bud: thing('seedling', 62),
  sunflower: thing('sunflower', 88),
  bee: thing('honeybee', 44),

  'autumn-bed': worktop(
    'autumn-bed',
    'none',
    ...[
      [24, 74, 30],
      [306, 70, 80],
      [664, 78, 20],
      [938, 78, 120],
    ].map(([x, y, turn]) => pic('fallen-leaf', x, y, 46, { turn })),
    pic('chestnut', 176, 112, 56),
    tray('autumn-bed', undefined, 16),
    ...corners('#A56E46', 11),
  ),
  pumpkin: drawing(110, 96, pumpkin),
  lantern: drawing(110, 96, pumpkin + grin),

  'winter-bed': worktop(
    'winter-bed',
    'none',
    shape('M0 146V118Q160 80 340 120T700 110T960 116V146Z', '#FFFFFF'),
    pic('evergreen-tree', 34, 104, 64),
    pic('evergreen-tree', 720, 100, 70),
    pic('triangular-flag', 920, 98, 62),
    ...[
      [190, 74],
      [270, 92],
      [660, 70],
      [740, 90],
      [930, 72],
    ].map(([x, y]) => disc(x, y, 5, '#fff')),
    tray('winter-bed', undefined, 16),
    ...corners('#93A6BA', 11),
  ),
  snowboarder: thing('snowboarder-medium', 78),

  'desert-bed': worktop(
    'desert-bed',
    'none',
    disc(900, 84, 24, '#FFF0B8'),
    shape('M0 146V122Q120 78 300 118T640 112T960 104V146Z', '#E3A860'),
    shape('M0 146V136Q220 104 420 134T960 126V146Z', '#D0904A'),
    pic('two-hump-camel', 96, 92, 78, { flip: true }),
    tray('desert-bed', undefined, 16),
    ...corners('#A8443B', 11),
  ),
  cactus: thing('cactus', 80),
  blossom: thing('hibiscus', 44),
};

export const dividing = {
  'waits-bakery-shelf': guest('mouse-face'),
  'waits-pepper-shelf': guest('dragon-face'),
  'waits-ice-parlour': guest('polar-bear'),
  'waits-popcorn-shelf': guest('smiling-face-with-sunglasses'),

  'bakery-shelf': worktop(
    'bakery-shelf',
    'marble',
    tray('bakery-shelf', undefined, 34),
    box(480, 425, 150, 9, 4, '#55677F'),
  ),
  toast: thing('bread', 56),

  'pepper-shelf': worktop(
    'pepper-shelf',
    'cloth',
    tray('pepper-shelf', undefined, 34),
    box(480, 425, 150, 9, 4, '#7A4B2E'),
  ),
  pepper: thing('hot-pepper', 62),
  fire: thing('fire', 130),

  'ice-parlour': worktop(
    'ice-parlour',
    'tiles',
    tray('ice-parlour', undefined, 34),
    box(480, 425, 150, 9, 4, '#8E3B63'),
  ),
  scoop: drawing(70, 60, disc(0, -2, 24, '#FFF3E0') + disc(-8, -10, 6, '#fff') + box(0, 14, 52, 14, 7, '#F7DFC0')),

  'popcorn-shelf': worktop(
    'popcorn-shelf',
    'none',
    each(8, i => box(60 + 120 * i, 98, 104, 84, 20, '#A8303A') + box(60 + 120 * i, 70, 84, 12, 6, '#C9444E')),
    tray('popcorn-shelf', undefined, 34),
    box(480, 425, 150, 9, 4, '#7A1F28'),
  ),
  popcorn: thing('popcorn', 92),
};
