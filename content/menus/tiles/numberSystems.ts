// The tiles of grades 6 to 8 on numbers.

import { badge, card, coats, counter, fraction, grid, partCoin, pie, strip, write } from '../../../drawing/figures';
import { portraits } from '../../../drawing/friends';
import { box, C, type Drawing, disc, drawing, pic, stroke } from '../../../drawing/kit';
import { pictures as decimals } from '../../../src/games/decimals/pictures';
import { pictures as factors } from '../../../src/games/factors/pictures';
import { pictures as fractions } from '../../../src/games/fractions/pictures';
import { pictures as frog } from '../../../src/games/frog/pictures';
import { pictures as integers } from '../../../src/games/integers/pictures';
import { awake } from '../../../src/games/integers/vessels';
import { pictures as market } from '../../../src/games/market/pictures';
import { pictures as powers } from '../../../src/games/powers/pictures';
import { pictures as ratio } from '../../../src/games/ratio/pictures';
import { pictures as river } from '../../../src/games/river/pictures';
import type { Long } from '../../../src/games/rods/longs';
import { pictures as rods } from '../../../src/games/rods/pictures';
import { bend, holder, own, rowsOf, vessel } from './parts';
import { at } from './places';

const sea = `<path d="M-48 6Q-24 -2 0 6T48 6V48H-48Z" fill="${C.water}"/>`;

/** Draws a strip of equal parts, one above the other. */
const stack = (x: number, y: number, w: number, h: number, parts: number, filled: number, coat = coats.sun) =>
  `<g transform="translate(${x} ${y}) rotate(-90)">${strip(0, 0, h, w, parts, filled, coat)}</g>`;

/** Draws counters in a row, and what the right answer sets going. */
const counters = (signs: string, thing: Drawing, sign: string) =>
  [...signs]
    .map((one, i) => counter(one as '+' | '-', -34 + 27 * (i % 2), 30 - 27 * Math.floor(i / 2), 12.5))
    .join('') +
  (thing.width > 2 * thing.height ? own(thing, 14, -24, 68) : own(thing, 24, -11, 40)) +
  badge(sign);

/** Draws rods, and above them what is made with them. */
const rodsUnder = (thing: Drawing, sign: string, ...lengths: [length: number, colour: string][]) =>
  own(thing, -6, -22, Math.min(52 * (thing.width / thing.height), 84)) +
  lengths.map(([length, colour], i) => box(length / 2 - 47, 16 + i * 22, length, 19, 5, colour, C.ink, 2)).join('') +
  badge(sign);

/** Draws a hundred lamps, of which some tenths and hundredths are lit. */
const lamps = (x: number, y: number, size: number, tenths: number, hundredths = 0) =>
  own(decimals['pixels-empty'], x, y, size) +
  Array.from({ length: tenths }, (_, i) => own(decimals['pixels-strip'], x + (i - 4.5) * (size / 10), y, size)).join(
    '',
  ) +
  Array.from({ length: hundredths }, (_, i) =>
    own(decimals['pixels-square'], x + (tenths - 4.5) * (size / 10), y + (i - 4.5) * (size / 10), size / 10),
  ).join('');

/** Draws the lamps, and what flies on with the right answer. */
const inSpace = (thing: string, sign: string, tenths: number, hundredths = 0) =>
  lamps(-18, 14, 60, tenths, hundredths) + pic(thing, 28, -10, 34) + badge(sign);

const nestOf = (x: number, y: number, size: number, eggs: number) =>
  own(factors['egg-nest'], x, y, size) +
  rowsOf(factors.egg, x, y + size * 0.06, size * 0.2, Math.min(eggs, 3), Math.ceil(eggs / 3), size * 0.24);

/** Draws the two ends of a vehicle or an animal that is too short until rods lie between them. */
const short = (name: Long) => {
  const [left, right] = [rods[`left-${name}`], rods[`right-${name}`]];
  return drawing(left.width, left.height, left.svg + right.svg);
};

export const numberSystems = {
  // Whole numbers below and above zero
  'counters-times': counters('++++', integers['becomes-garden-bed'], '×'),
  'counters-times-minus': counters('----', integers['becomes-autumn-bed'], '×'),
  'counters-times-both': counters('++++', integers['becomes-winter-bed'], '×'),
  'counters-times-first': at.savanna + counters('----', integers['becomes-desert-bed'], '×'),
  'counters-divide': counters('++++', integers['becomes-bakery-shelf'], '÷'),
  'counters-divide-minus': counters('----', integers['becomes-pepper-shelf'], '÷'),
  'counters-divide-both': counters('++++', integers['becomes-ice-parlour'], '÷'),
  'counters-divide-first': counters('----', integers['becomes-popcorn-shelf'], '÷'),
  'counters-add-same': counters('+++++', awake('laboratory-shelf'), '+'),
  'counters-add-plus': counters('+++--', awake('balloon-shelf'), '+'),
  'counters-add-minus': counters('---++', awake('submarine-shelf'), '+'),
  'counters-take-plus': counters('+++++', awake('workshop-shelf'), '-'),
  'counters-take-minus': counters('-----', awake('ice-shelf'), '-'),
  'counters-take-mixed': counters('---++', awake('pit-shelf'), '-'),
  'hillside-steps':
    at.garden +
    `<path d="M-48 48V30H-30V14H-12V-2H6V-18H24V-34H48V48Z" fill="${C.sand}" stroke="${C.woodDark}" stroke-width="3" stroke-linejoin="round"/>` +
    own(portraits['friend-dinosaur'], 22, 20, 44) +
    write(0, -26, -18, 22),
  kingfisher: at.sea + sea + own(river.perched, 4, -20, 56) + own(river.fish, -18, 28, 32),
  'kingfisher-perch':
    at.meadow +
    stroke('M-46 -4H10', C.woodDark, 7) +
    own(river.perched, -20, -30, 46) +
    sea.replace('M-48 6', 'M-48 12') +
    own(river.fish, 20, 28, 32),
  'apple-seller':
    at.savanna +
    own(portraits['friend-monkey'], -20, 2, 80) +
    rowsOf(river.apple, 26, -14, 22, 2, 2, 23) +
    card('+2', 26, 30, 44, 28),
  'frog-dice': at.savanna + own(frog.frog, -6, -14, 66) + card('+3', 24, 28, 46, 36),
  'frog-compare':
    at.savanna +
    own(frog.frog, 0, -20, 56) +
    card('-4', -26, 28, 40, 36) +
    write('<', 2, 28, 20) +
    card(2, 30, 28, 32, 36),
  'frog-sums': at.savanna + own(frog.frog, -4, -20, 56) + card('+', -20, 28, 34, 36) + card(5, 20, 28, 34, 36),
  'frog-jumps':
    at.savanna +
    grid(0, 32, 22, 4, 1, 4, coats.go) +
    own(frog.frog, -20, -2, 50) +
    bend('M6 -24q22 -16 32 18M26 -16L38 -4L46 -18'),

  // Factors and multiples
  'egg-rows':
    box(-8, -6, 78, 78, 7, C.wood, C.woodDark, 4) +
    rowsOf(factors.egg, -8, -6, 24, 3, 3, 25) +
    card('×?', 24, 34, 46, 28),
  'table-puzzle':
    card('×', -30, -30, 30, 30, coats.sun) +
    card(4, 2, -30, 30, 30) +
    card(5, 34, -30, 30, 30) +
    card(3, -30, 2, 30, 30) +
    card(12, 2, 2, 30, 30, coats.blue) +
    card('?', 34, 2, 30, 30, coats.sun) +
    pic('puzzle-piece', 2, 34, 30),
  multiples:
    at.street +
    own(factors.engine, -24, -18, 50) +
    box(25, -16, 44, 34, 5, C.blue, C.bar, 3) +
    write(4, 25, -16, 18, '#fff') +
    stroke('M-46 12H46', C.ink, 4) +
    [4, 8, 12].map((n, i) => write(n, i * 32 - 32, 32, 20)).join(''),
  'common-factor': nestOf(-25, -16, 52, 6) + nestOf(25, -16, 52, 3) + card(3, 0, 32, 34, 32, coats.sun),
  'common-multiple':
    at.street +
    [
      [-26, C.blue, C.bar, 4],
      [20, C.sun, C.sunDark, 3],
    ]
      .map(
        ([y, fill, rim, number]) =>
          own(factors.engine, -30, (y as number) - 2, 36) +
          box(18, y as number, 56, 28, 5, fill as string, rim as string, 3) +
          write(number, 18, y as number, 15, '#fff') +
          stroke(`M-46 ${(y as number) + 20}H46`, C.ink, 3.5),
      )
      .join(''),
  'odd-even':
    box(0, 0, 92, 52, 9, C.wood, C.woodDark, 4) +
    rowsOf(factors.egg, -11, 0, 22, 3, 2, 23) +
    own(factors.egg, 33, -11, 23) +
    write('?', 33, 12, 15),
  prime: nestOf(-6, 2, 86, 7) + card(7, 32, 30, 30, 36, coats.sun),

  // Fractions, grades 6 and 7
  'painted-rows': stack(-22, 0, 48, 88, 4, 3, coats.blue) + fraction(3, 4, 28, 0, 62),
  'equal-pairs':
    stack(-27, 0, 38, 84, 3, 2, coats.blue) + write('=', 0, 0, 16) + stack(27, 0, 38, 84, 6, 4, coats.blue),
  'bars-compare': stack(-28, 0, 36, 80, 2, 1, coats.blue) + write('>', 0, 0, 24) + stack(28, 0, 36, 80, 6, 1),
  'mixed-number': strip(0, -26, 88, 36, 4, 4) + strip(-11, 22, 66, 36, 4, 3) + fraction(7, 4, 36, 22, 44),
  'fraction-line':
    at.sea +
    `<path d="M-48 -2Q-24 -10 0 -2T48 -2V46H-48Z" fill="${C.water}"/>` +
    stroke('M-40 14H40', '#fff', 3) +
    own(fractions.boat, -13, -11, 62) +
    pic('palm-tree', 32, -20, 40) +
    [0, 1, 2, 3].map(n => own(fractions.buoy, n * 27 - 40, 14, 15) + write(n, n * 27 - 40, 34, 13)).join(''),
  'pieces-add':
    strip(-24, -20, 42, 40, 4, 1, coats.plus) +
    strip(24, -20, 42, 40, 4, 2) +
    pic('rabbit-face', -14, 26, 42) +
    badge('+'),
  'stacks-add':
    stack(-32, 2, 26, 76, 3, 1, coats.blue) + stack(-2, 2, 26, 76, 3, 2) + pic('ferry', 31, -8, 33) + badge('+'),
  'stacks-join':
    stack(-32, 2, 26, 76, 3, 2, coats.blue) +
    stack(-2, 2, 26, 76, 6, 1) +
    pic('whale', 31, -8, 33, { flip: true }) +
    badge('+'),
  'pieces-take': strip(0, -20, 88, 44, 8, 4, coats.blue) + pic('dog-face', -16, 28, 38) + badge('-'),
  'stacks-take': stack(-30, 0, 30, 76, 3, 2, coats.blue) + stack(4, 0, 30, 76, 3, 1) + badge('-'),
  'stacks-match':
    stack(-32, 2, 26, 76, 3, 2, coats.blue) +
    stack(-2, 2, 26, 76, 6, 1) +
    pic('dog', 31, -8, 33, { flip: true }) +
    badge('-'),
  'rods-like': rodsUnder(short('accordion-bench'), '+', [22, '#fff'], [52, '#9BDB5A']),
  'rods-whole':
    own(short('measuring-bench'), -18, -20, 58) +
    box(0, 24, 92, 24, 5, C.red, C.ink, 2) +
    write(2, 0, 24, 14, '#fff') +
    fraction(2, 1, 32, -18, 44),
  'rods-divide': rodsUnder(rods.crab, '÷', [58, '#9BDB5A'], [22, '#fff']),
  'rods-divide-whole': rodsUnder(rods.beaver, '÷', [58, C.sun], [30, C.red]),
  'whole-divide-rods': rodsUnder(rods.ninja, '÷', [58, C.red], [36, '#BC97F5']),
  'rods-times-1': rodsUnder(short('dog-bench'), '×', [30, C.red], [52, '#9BDB5A']),
  'rods-times-2': rodsUnder(short('cat-bench'), '×', [30, C.red], [52, '#9BDB5A']),
  'rods-times-3': rodsUnder(short('shark-bench'), '×', [30, C.red], [52, '#9BDB5A']),
  'rods-unlike-add': rodsUnder(short('bus-bench'), '+', [52, '#9BDB5A'], [30, C.red]),
  'rods-unlike-take': rodsUnder(short('magic-bench'), '-', [52, '#9BDB5A'], [30, C.red]),

  // Decimals, grades 6 and 7
  'grid-decimal': at.moon + lamps(-10, -6, 78, 4, 3) + pic('rocket', 28, 20, 44),
  'tens-ones-decimal': at.moon + lamps(-10, -10, 74, 4, 1) + card('0.41', 14, 32, 66, 30),
  'bar-decimal':
    at.moon +
    own(decimals['fuel-rocket'], 0, -22, 96) +
    [0, 1, 2, 3, 4].map(i => own(decimals['fuel-full'], i * 17 - 34, 12, 16)).join('') +
    write('0.5', 0, 36, 18),
  'place-table':
    at.mint +
    own(decimals['money-10'], -22, -28, 48) +
    own(decimals['money-1'], -22, 0, 48) +
    partCoin('tenth', 28, -20, 34) +
    own(decimals.headphone, 26, 26, 40) +
    write('11.1', -20, 32, 17),
  'place-table-drag':
    at.lilac +
    own(decimals['money-10'], -22, -28, 48) +
    partCoin('tenth', 28, -24, 34) +
    partCoin('hundredth', -28, 8, 34) +
    own(decimals.skateboard, 12, 30, 56),
  rounding:
    at.moon +
    pic('flying-saucer', -6, -18, 45) +
    stroke('M-44 20H44M-44 12V28M44 12V28M-26 15V25M-9 15V25M9 15V25M26 15V25', C.ink, 4) +
    write(2, -40, 40, 14) +
    write(3, 40, 40, 14),
  'decimal-line':
    at.moon +
    pic('satellite', 0, -24, 38) +
    stroke('M-44 14H44M-44 6V22M44 6V22M-26 9V19M-9 9V19M9 9V19M26 9V19', C.ink, 4) +
    write('0.7', 0, 38, 18),
  'grids-compare':
    at.moon +
    lamps(-25, -14, 44, 3, 1) +
    lamps(25, -14, 44, 1, 2) +
    pic('alien-monster', -24, 30, 28) +
    write('>', 0, 30, 18) +
    pic('alien-monster', 26, 30, 18),
  'rocket-race':
    at.moon +
    pic('rocket', -14, -26, 48, { turn: 45 }) +
    card('0.2', -18, 22, 54, 36) +
    write('<', 18, 22, 18) +
    pic('triangular-flag', 38, 20, 27),
  'bucket-meter':
    at.mint +
    vessel('beaker', -14, 42, 76, 0.5) +
    stroke('M-40 -14h10M-40 2h10M-40 18h10', C.bar, 3) +
    own(decimals.seal, -10, 20, 34) +
    own(decimals.drop, 34, -22, 30),
  'decimal-add': at.lilac + holder('face-player') + partCoin('tenth', -26, 30, 38) + badge('+'),
  'decimal-take': at.mint + holder('face-singer') + partCoin('tenth', -26, 30, 38) + badge('-'),
  'fraction-decimal':
    fraction(11, 2, -24, -14, 54) +
    write('=', 4, -14, 14) +
    write('5.5', 30, -14, 18) +
    pic('flying-saucer', -16, 32, 30) +
    pic('alien-monster', 20, 32, 27),
  'mixed-decimal':
    write(2, -36, -14, 24) +
    fraction(1, 2, -18, -14, 46) +
    write('=', 4, -14, 14) +
    write('2.5', 30, -14, 18) +
    pic('astronaut-medium', 0, 30, 32),
  'decimal-times-whole': at.moon + inSpace('rocket', '×', 7),
  'decimal-copies': at.moon + inSpace('alien', '×', 4, 2),
  'decimal-area': at.moon + inSpace('astronaut-medium', '×', 4),
  'decimal-share': at.moon + inSpace('flying-saucer', '÷', 6),
  'whole-by-decimal': at.moon + inSpace('telescope', '÷', 10),
  'decimal-by-decimal': at.moon + inSpace('globe-showing-asia-australia', '÷', 8),

  // Ratio, squares and cubes
  'ratio-pictures':
    box(-14, -10, 70, 70, 4, '#fff', C.lockedDark, 3) +
    box(-14, -10, 60, 60, 0, C.waterLight) +
    own(ratio['photo-cat'], -14, -10, 52) +
    box(29, 26, 38, 38, 3, '#fff', C.lockedDark, 3) +
    box(29, 26, 32, 32, 0, C.waterLight) +
    own(ratio['photo-cat'], 29, 26, 28),
  'ratio-table':
    rowsOf(ratio.tangerine, -34, 0, 26, 1, 3, 26) +
    write(':', -16, 0, 22) +
    rowsOf(ratio.strawberry, 6, 0, 26, 2, 3, 23) +
    own(ratio.juice, 38, 14, 44),
  'ratio-cake':
    pie(0, -16, 31, 5, 5, { fill: '#F287B4', rim: '#8A4B2E' }) +
    own(ratio.girl, -28, 28, 38) +
    own(ratio.boy, 28, 28, 38),
  'rational-line':
    `<path d="M-48 -4Q-24 -12 0 -4T48 -4V40Q48 48 40 48H-40Q-48 48 -48 40Z" fill="${C.water}"/>` +
    own(powers.hero, 0, -20, 46) +
    stroke('M-44 12H44', C.ink, 3.5) +
    [-34, -17, 0, 17, 34].map(x => disc(x, 12, 6, '#fff', C.ink, 2.5)).join('') +
    write('-1', -34, 33, 14) +
    write(0, 0, 33, 14) +
    write(1, 34, 33, 14),
  'squares-cubes':
    [
      [-24, 18],
      [0, 18],
      [-12, -4],
      [12, -4],
      [24, 18],
      [0, -26],
    ]
      .map(([x, y]) => own(powers.cube, x, y, 30))
      .join('') + write('√', -32, -30, 26),
  proportion:
    own(market.scale, -12, -6, 70) + own(market['food-tomato'], -14, -34, 26) + own(market['money-20'], 18, 34, 54),
};
