// Where counters are multiplied and divided: a bed in each season, and something to eat for everybody.
import { box, disc, drawing, each, pic, shape, stroke } from '../../../drawing/kit';
import { tray, worktop } from '../../../drawing/shared/worktops';
import { corners, thing } from './shelves';

// Multiplying: a bed in each season.

const pumpkin =
  [-30, 30, -16, 16, 0]
    .map((x, i) => `<ellipse cx="${x}" cy="8" rx="20" ry="32" fill="${i % 2 ? '#F28A1E' : '#FF9F38'}"/>`)
    .join('') + stroke('M0 -24Q2 -36 12 -38', '#4E8A36', 9);
// Dividing: something to eat for everybody.

/** Who waits for one of the rows. */
const guest = (name: string) => drawing(120, 120, pic(name, 0, 0, 116));

export const multiplying = {
  'waits-garden-bed': guest('honeybee'),
  'waits-autumn-bed': guest('ghost'),
  'waits-winter-bed': guest('penguin'),
  'waits-desert-bed': guest('camel'),

  'garden-bed': worktop('garden-bed', 'grass', tray('garden-bed', undefined, 16), ...corners('#A56E46', 11)),
  sunflower: thing('sunflower', 88),

  'autumn-bed': worktop('autumn-bed', 'none', tray('autumn-bed', undefined, 16), ...corners('#A56E46', 11)),
  pumpkin: drawing(110, 96, pumpkin),

  'winter-bed': worktop(
    'winter-bed',
    'none',
    shape('M0 146V118Q160 80 340 120T700 110T960 116V146Z', '#FFFFFF'),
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
    shape('M0 146V122Q120 78 300 118T640 112T960 104V146Z', '#F8E6BE'),
    shape('M0 146V136Q220 104 420 134T960 126V146Z', '#F1D49B'),
    tray('desert-bed', undefined, 16),
    ...corners('#A8443B', 11),
  ),
  cactus: thing('cactus', 80),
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
