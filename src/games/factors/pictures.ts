// The drawings of the games on factors, multiples and primes: things that lie in lines, and baskets.
import { passenger, portrait } from '../../../drawing/friends';
import {
  blend,
  box,
  C,
  disc,
  drawing,
  pictures as drawn,
  each,
  inOneColour,
  oval,
  pic,
  shape,
  stroke,
} from '../../../drawing/kit';
import { fade, ground } from '../../../drawing/shared/grounds';
import { table } from '../../../drawing/shared/places';
import { type Lying, land, lying, yard } from '../../../drawing/shared/worktops';
import { css } from '../../colours';
import { WORKTOPS } from '../../widgets/look/worktops';
import { puzzles } from './puzzles';

const SHELL = '#8A56D8';
const spots = (...all: readonly (readonly [x: number, y: number, r: number])[]) =>
  all.map(([x, y, r]) => disc(x, y, r, '#C9A6FF')).join('');

/** A dragon's egg, in colours that are easy to see on gold and on wood. */
const egg =
  pic('egg', 0, 0, 102, { paint: { '#f3ad61': SHELL }, halo: '#5A2EA6' }) +
  spots([-14, -16, 8], [13, 4, 10], [-10, 24, 6]);
const hatched =
  `<g transform="translate(0 -3) scale(0.74)">${portrait('dragon', 'laughs')}</g>` +
  shape('M-38 12L-25 22L-13 10L0 22L13 10L25 22L38 12Q42 50 0 50T-38 12Z', SHELL) +
  spots([-17, 34, 6], [14, 36, 7]);

/** The front of a basket without its handle, over which somebody can look. */
const rim = `<svg x="-105" y="-15" width="210" height="115" viewBox="-105 -15 210 115">${pic('basket', 0, 10, 200)}</svg>`;
/** Draws a basket full of things. */
const basket = (thing: (x: number, y: number, i: number) => string) => {
  const heap = [
    [-44, -30],
    [44, -30],
    [-15, -34],
    [16, -34],
    [-30, -22],
    [30, -22],
    [0, -20],
  ];
  return drawing(210, 200, heap.map(([x, y], i) => thing(x, y, i)).join('') + rim);
};

const SNEAKER = { '#635994': '#F4553F', '#9b9b9b': '#2F7BE0', '#e6e6e6': '#FFFFFF' };

/** Colours that differ from the gold of a plate and the wood of a tray. */
const BOOT = { '#ffb02e': '#7E57C2', '#7d4533': '#432874' };

const baskets = {
  'egg-basket': basket((x, y) => `<g transform="translate(${x} ${y}) scale(0.57)">${egg}</g>`),
  'apple-basket': basket((x, y, i) => pic('red-apple', x, y, 60, { paint: i % 2 ? {} : { '#f8312f': '#D6221F' } })),
  'sneaker-basket': basket((x, y) => pic('running-shoe', x, y, 60, { paint: SNEAKER })),
  'boot-basket': basket((x, y) => pic('hiking-boot', x, y, 60, { paint: BOOT })),
  'empty-basket': drawing(210, 200, rim),
};

/** An apple with a rim, so that each one in a heap can be counted. */
const apple = pic('red-apple', 0, 0, 92, { halo: '#9E1420' });

/** Each thing, and what it becomes after a right answer. */
const wares = {
  egg: drawing(100, 100, egg),
  'egg-glad': drawing(100, 100, hatched),
  apple: drawing(100, 100, apple),
  'apple-glad': drawing(100, 100, apple + stroke('M-24 4Q-24 -10 -12 -14', '#fff', 7)),
  sneaker: drawing(100, 100, pic('running-shoe', 0, 10, 86, { paint: SNEAKER, turn: -34 })),
  'sneaker-glad': drawing(100, 100, pic('roller-skate', 0, 0, 92)),
  boot: drawing(100, 100, pic('hiking-boot', 0, 0, 88, { paint: BOOT })),
  'boot-glad': drawing(100, 100, pic('ice-skate', 0, 0, 92, { paint: { '#bebebe': '#FF6FA8' } })),
};

const ring = disc(0, 0, 55, C.sun, C.sunDark, 6) + stroke('M-26 -34Q0 -46 26 -34', '#FFE9A8', 8);
const centipede = {
  'centipede-part': drawing(230, 230, ring),
  'centipede-leg': drawing(16, 56, stroke('M0 -21V21', C.sunDark, 12)),
  'centipede-foot': drawing(40, 20, oval(0, 0, 20, 10, '#F2B98A')),
  'centipede-head': drawing(
    190,
    190,
    stroke('M-30 -46Q-42 -66 -56 -60M30 -46Q42 -66 56 -60', C.sunDark, 8) +
      disc(-62, -58, 11, C.red) +
      disc(62, -58, 11, C.red) +
      disc(0, 0, 62, C.sun, C.sunDark, 6) +
      stroke('M-20 24Q0 42 20 24', '#7A4B2E', 7),
  ),
  shades: drawing(
    140,
    50,
    stroke('M-66 -14H66', '#1C1C1C', 8) +
      shape('M-60 -16H-6V0Q-10 22 -32 22T-60 0ZM60 -16H6V0Q10 22 32 22T60 0Z', '#1C1C1C') +
      stroke('M-46 -6L-32 8M20 -6L34 8', '#8FB3E8', 6),
  ),
};

/** Draws a woven nest from above. */
const nest = (floor: string) =>
  disc(0, 0, 220, '#A56E46') +
  `<circle r="204" fill="none" stroke="#E0B482" stroke-width="14" stroke-dasharray="34 16"/>` +
  disc(0, 0, 186, floor);
/** The gold on which dragons lay their eggs. */
const gold = each(60, i => {
  const [far, turn] = [18 * Math.sqrt(i) + 12, 2.4 * i];
  return disc(far * Math.cos(turn), far * Math.sin(turn), 14, '#FCCB50');
});

const rowOf = (count: number, pitch: number, draw: (x: number, i: number) => string) =>
  Array.from({ length: count }, (_, i) => draw(pitch * (i + 0.5), i)).join('');
type YardName = Parameters<typeof yard>[0];
/**
 * Draws a yard in three depths: on the horizon a row of things in one colour, such as volcanoes for the dragons, then a hill with
 * things in their own colours, and the ground in front.
 */
const farm = (
  name: YardName,
  row: (deep: string, pale: string) => string,
  { back, floor } = { back: 386, floor: 430 },
  near: readonly Lying[] = [],
) => {
  const { top, front } = WORKTOPS[name].top;
  const [high, pale] = [top, front].map(css);
  const hill = (y: number, color: string) => shape(`M0 ${y}Q240 ${y - 34} 500 ${y}T960 ${y - 10}V540H0Z`, color);
  return yard(
    name,
    'none',
    fade(high, pale),
    row(high, pale),
    hill(back, blend(pale, '#FFFFFF', 0.3)),
    lying(...near),
    hill(floor, high),
    hill(floor + 62, blend(high, '#FFFFFF', 0.14)),
  );
};
/** The y of the hill behind the street, and of the street's far edge. Below it a centipede has room to walk. */
const STREET = { back: 244, floor: 344 };
const volcanoes = (deep: string, pale: string) =>
  rowOf(5, 192, (x, i) => inOneColour(pic('volcano', x, 352 - 14 * (i % 2), 210), deep, pale));
const trees = (deep: string, pale: string) =>
  rowOf(8, 120, (x, i) => inOneColour(pic('deciduous-tree', x, 372 - 8 * (i % 2), 150), deep, pale));

const town = (deep: string, pale: string) =>
  rowOf(7, 137, (x, i) =>
    inOneColour(pic(['office-building', 'house-with-garden', 'stadium'][i % 3], x, 206, 140), deep, pale),
  );
const mountains = (deep: string, pale: string) =>
  rowOf(5, 192, (x, i) => inOneColour(pic('snow-capped-mountain', x, 190 - 14 * (i % 2), 220), deep, pale));

/** Draws a peak of the pale mountains behind the trains. */
const peak = (x: number, y: number, wide: number) =>
  `<path d="M${x - wide} 330L${x} ${y}L${x + wide} 330Z" fill="#A9CBEA"/>` +
  `<path d="M${x} ${y}L${x - wide * 0.3} ${y + (330 - y) * 0.3}L${x - wide * 0.08} ${y + (330 - y) * 0.24}L${x + wide * 0.1} ${y + (330 - y) * 0.34}L${x + wide * 0.3} ${y + (330 - y) * 0.3}Z" fill="#F4FAFF"/>`;
const pines = Array.from({ length: 13 }, (_, i) => {
  const [x, y] = [20 + i * 77, 318 + 8 * (i % 3)];
  return `<path d="M${x - 20} ${y}L${x} ${y - 62}L${x + 20} ${y}Z" fill="#6DB27A"/>`;
}).join('');
const valley =
  fade(C.skyTop, C.skyLow) +
  peak(130, 150, 200) +
  peak(400, 110, 230) +
  peak(690, 140, 210) +
  peak(900, 180, 180) +
  pines +
  box(480, 378, 960, 120, 0, '#CDD5DE') +
  box(480, 324, 960, 14, 0, C.hill) +
  table;

/** Draws one of the two bridges over the sea, one behind the other. */
const bridge = (rail: number, low: number) =>
  rowOf(7, 160, x => box(x - 80, (rail + low) / 2, 34, low - rail, 0, '#A9B4C4')) +
  box(480, rail + 8, 960, 18, 0, '#C5CEDA');
const bridges =
  fade(C.skyTop, C.skyLow) +
  peak(700, 120, 240) +
  peak(240, 160, 190) +
  box(480, 435, 960, 210, 0, C.water) +
  bridge(264, 420) +
  bridge(408, 540) +
  table;

export const pictures = drawn({
  valley: ground(valley),
  bridges: ground(bridges),
  'dragon-house': farm('dragon-house', volcanoes),
  'dragon-loft': farm('dragon-loft', volcanoes),
  'dragon-barn': farm('dragon-barn', volcanoes),
  'apple-house': farm('apple-house', trees),
  'sneaker-yard': farm('sneaker-yard', town, STREET, [
    ['deciduous-tree', 66, 164, 140],
    ['deciduous-tree', 576, 180, 120],
  ]),
  'boot-yard': farm('boot-yard', mountains, STREET, [
    ['evergreen-tree', 66, 164, 140],
    ['snowman', 582, 190, 104],
  ]),
  'apple-loft': farm('apple-loft', trees),
  'apple-barn': farm('apple-barn', trees),
  'puzzle-table': land('puzzle-table', 'grass', {
    far: [
      ['castle', 150, 130, 110],
      ['mountain', 800, 130, 130],
    ],
    near: lying(['deciduous-tree', 44, 150, 110]),
  }),

  'egg-nest': drawing(440, 440, nest('#F7BE3B') + gold),
  'apple-nest': drawing(440, 440, nest('#FBF0DA')),
  ...wares,
  ...centipede,
  ...baskets,
  ...puzzles,
  'rider-girl': passenger('girl'),
  'rider-panda': passenger('panda'),
  'rider-boy': passenger('boy'),
  'rider-robot': passenger('robot'),
  'rider-fox': passenger('fox'),
  engine: drawing(120, 120, pic('locomotive', 0, 0, 120)),
});
