// The tiles of grades 6 to 8 on numbers.
import { badge, card, coats, counter, fraction, grid, partCoin, pie, strip, write } from '../../../drawing/figures';
import { portraits } from '../../../drawing/friends';
import { box, C, type Drawing, disc, drawing, each, pic, stroke } from '../../../drawing/kit';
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

/** Draws a strip of equal parts, one above the other. */
const stack = (x: number, y: number, w: number, h: number, parts: number, filled: number, coat = coats.sun) =>
  `<g transform="translate(${x} ${y}) rotate(-90)">${strip(0, 0, h, w, parts, filled, coat)}</g>`;

/** Draws what counters become with the right answer. */
const becoming = (sign: '+' | '-', thing: Drawing, todo: string) =>
  [
    [-25, -23],
    [20, -18],
    [-25, 25],
  ]
    .map(([x, y]) => own(thing, x, y, 48) + counter(sign, x, y + 1, 10))
    .join('') + badge(todo);

/** Draws what the right answer wakes up, and the counters for it. */
const under = (thing: Drawing, signs: string, todo: string) =>
  own(thing, -1, -20, 104) +
  [...signs]
    .map((one, i) => counter(one as '+' | '-', 26 * (i % 3) - (i < 3 ? 38 : 25), i < 3 ? 12 : 38, 12.5))
    .join('') +
  badge(todo);

/** The place of an operation. */
const PLACES = { '+': at.plus, '-': at.minus, '×': at.times, '÷': at.divided };

/** Draws rods, and above them what is made with them. */
const rodsUnder = (thing: Drawing, sign: keyof typeof PLACES, ...lengths: [length: number, colour: string][]) =>
  PLACES[sign] +
  own(thing, -4, -22, Math.min(60 * (thing.width / thing.height), 92)) +
  lengths.map(([length, colour], i) => box(length / 2 - 48, 16 + i * 23, length, 20, 5, colour, C.ink, 2)).join('') +
  badge(sign);

/** Draws two stacks of parts, and below them who carries them. */
const onBoard = (one: number, ofOne: number, other: number, ofOther: number, carrier: string) =>
  stack(-28, -22, 36, 52, ofOne, one, coats.blue) +
  stack(16, -22, 36, 52, ofOther, other) +
  `<g transform="translate(-18 28)">${carrier}</g>`;

/** Draws a hundred lamps, of which some tenths and hundredths are lit. */
const lamps = (x: number, y: number, size: number, tenths: number, hundredths = 0) =>
  own(decimals['pixels-empty'], x, y, size) +
  each(tenths, i => own(decimals['pixels-strip'], x + (i - 4.5) * (size / 10), y, size)) +
  each(hundredths, i =>
    own(decimals['pixels-square'], x + (tenths - 4.5) * (size / 10), y + (i - 4.5) * (size / 10), size / 10),
  );

/** Draws the lamps, and what drives or flies on with the right answer. */
const inSpace = (
  ride: `ride-${'rocket' | 'rover' | 'ring' | 'saucer'}`,
  sign: string,
  tenths: number,
  hundredths = 0,
) => own(decimals[ride], -2, -18, 104) + lamps(-22, 25, 50, tenths, hundredths) + badge(sign);

/** Draws a nest with eggs in a ring, and a seventh one in the middle. */
const nestOf = (x: number, y: number, size: number, eggs: 3 | 6 | 7) =>
  own(factors['egg-nest'], x, y, size) +
  each(eggs, i => {
    const turn = (2 * Math.PI * i) / Math.min(eggs, 6);
    const far = i < 6 ? size * (eggs === 3 ? 0.19 : 0.27) : 0;
    return own(factors.egg, x + far * Math.sin(turn), y - far * Math.cos(turn), size * 0.27);
  });

/** Draws the two ends of a vehicle or an animal that is too short until rods lie between them. */
const short = (name: Long) => {
  const [left, right] = [rods[`left-${name}`], rods[`right-${name}`]];
  return drawing(left.width, left.height, left.svg + right.svg);
};

export const numberSystems = {
  // Whole numbers below and above zero
  'counters-times': at.meadow + becoming('+', integers['becomes-garden-bed'], '×'),
  'counters-times-minus': at.autumn + becoming('-', integers['becomes-autumn-bed'], '×'),
  'counters-times-both': at.winter + becoming('+', integers['becomes-winter-bed'], '×'),
  'counters-times-first': at.savanna + becoming('-', integers['becomes-desert-bed'], '×'),
  'counters-divide': at.butter + becoming('+', integers['becomes-bakery-shelf'], '÷'),
  'counters-divide-minus': at.rose + becoming('-', integers['becomes-pepper-shelf'], '÷'),
  'counters-divide-both': at.pink + becoming('+', integers['becomes-ice-parlour'], '÷'),
  'counters-divide-first': at.lilac + becoming('-', integers['becomes-popcorn-shelf'], '÷'),
  'counters-add-same': at.mint + under(awake('laboratory-shelf'), '+++++', '+'),
  'counters-add-plus': at.river + under(awake('balloon-shelf'), '+++--', '+'),
  'counters-add-minus': at.sea + under(awake('submarine-shelf'), '---++', '+'),
  'counters-take-plus': at.apricot + under(awake('workshop-shelf'), '+++++', '-'),
  'counters-take-minus': at.winter + under(awake('ice-shelf'), '-----', '-'),
  'counters-take-mixed': at.rose + under(awake('pit-shelf'), '---++', '-'),
  'hillside-steps':
    at.meadow +
    `<path d="M-55 38V30H-36V14H-16V-2H4V-18H24V-34H55V38A17 17 0 0 1 38 55H-38A17 17 0 0 1 -55 38Z" fill="${C.wood}"/>` +
    stroke('M-53 30H-36V14H-16V-2H4V-18H24V-34H53', '#fff', 3) +
    own(frog.frog, -20, -20, 50) +
    card('+2', 28, 24, 44, 34),
  kingfisher: at.river + own(river.perched, 6, -20, 64) + own(river.fish, -16, 30, 40),
  'kingfisher-perch':
    at.river + stroke('M-48 -4H8', C.woodDark, 8) + own(river.perched, -20, -30, 52) + own(river.fish, 16, 28, 42),
  'apple-seller':
    at.savanna +
    own(portraits['friend-monkey'], -24, 0, 90) +
    rowsOf(river.apple, 22, -12, 24, 2, 2, 26) +
    card('+2', 26, 32, 46, 32),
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
    at.times +
    box(-6, -8, 88, 88, 8, C.wood, C.woodDark, 4) +
    rowsOf(factors.egg, -6, -8, 27, 3, 3, 28) +
    card('×?', 26, 34, 48, 32),
  'table-puzzle':
    at.read +
    card('×', -35, -23, 29, 29, coats.sun) +
    card(4, -4, -23, 29, 29) +
    card(5, 27, -23, 29, 29) +
    card(3, -35, 8, 29, 29) +
    card(12, -4, 8, 29, 29, coats.blue) +
    card('?', 27, 8, 29, 29, coats.sun) +
    pic('puzzle-piece', -20, 38, 28) +
    pic('puzzle-piece', 12, 38, 28, { turn: 90 }),
  multiples:
    at.street +
    own(factors.engine, -24, -18, 50) +
    box(25, -16, 44, 34, 5, C.blue, C.bar, 3) +
    write(4, 25, -16, 18, '#fff') +
    stroke('M-46 12H46', C.ink, 4) +
    [4, 8, 12].map((n, i) => write(n, i * 32 - 32, 32, 20)).join(''),
  'common-factor': at.divided + nestOf(-27, -18, 52, 6) + nestOf(27, -18, 52, 3) + card(3, 0, 32, 40, 38, coats.sun),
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
    at.times +
    [-36, -14, 8].map(x => own(factors['centipede-part'], x, 4, 50)).join('') +
    own(factors['centipede-head'], 32, -8, 50) +
    own(factors.sneaker, -30, 36, 32) +
    own(factors.sneaker, 2, 36, 32) +
    write('?', -34, -32, 30),
  prime: at.pink + nestOf(-4, -4, 94, 7) + card(7, 32, 30, 36, 42, coats.sun),

  // Fractions, grades 6 and 7
  'painted-rows': at.read + stack(-26, 0, 48, 92, 4, 3, coats.blue) + fraction(3, 4, 26, 8, 62),
  'equal-pairs':
    at.river + stack(-28, 0, 40, 88, 3, 2, coats.blue) + write('=', 0, 0, 18) + stack(28, 0, 40, 88, 6, 4, coats.blue),
  'bars-compare': at.read + stack(-30, 0, 38, 88, 2, 1, coats.blue) + write('>', 0, 0, 26) + stack(30, 0, 38, 88, 6, 1),
  'mixed-number': at.garden + strip(0, -26, 92, 38, 4, 4) + strip(-11, 22, 69, 38, 4, 3) + fraction(7, 4, 38, 22, 48),
  'fraction-line':
    at.river +
    stroke('M-42 14H42', '#fff', 3) +
    own(fractions.boat, -13, -12, 70) +
    pic('palm-tree', 32, -22, 46) +
    [0, 1, 2, 3].map(n => own(fractions.buoy, n * 27 - 40, 12, 18) + write(n, n * 27 - 40, 36, 15)).join(''),
  'pieces-add':
    at.plus +
    strip(-26, -20, 46, 46, 4, 1, coats.plus) +
    strip(26, -20, 46, 46, 4, 2) +
    own(portraits['friend-mouse'], -18, 30, 50) +
    badge('+'),
  'stacks-add': at.river + onBoard(1, 3, 2, 3, pic('ferry', 0, 0, 62)) + badge('+'),
  'stacks-join': at.sea + onBoard(2, 3, 1, 6, pic('whale', 0, 0, 62, { flip: true })) + badge('+'),
  'pieces-take':
    at.minus + strip(0, -20, 98, 48, 8, 4, coats.blue) + own(portraits['friend-dog'], -18, 28, 52) + badge('-'),
  'stacks-take': at.minus + onBoard(2, 3, 1, 3, pic('delivery-truck', 0, 0, 62, { flip: true })) + badge('-'),
  'stacks-match': at.minus + onBoard(2, 3, 1, 6, pic('dog', 0, 0, 58, { flip: true })) + badge('-'),
  'rods-like': rodsUnder(short('accordion-bench'), '+', [22, '#fff'], [52, '#9BDB5A']),
  'rods-whole':
    at.read +
    own(short('measuring-bench'), -18, -20, 70) +
    box(0, 28, 98, 28, 6, C.red, C.ink, 2) +
    write(2, 0, 28, 17, '#fff') +
    fraction(2, 1, 34, -9, 34),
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
    own(decimals['fuel-rocket'], 0, -26, 104) +
    [0, 1, 2, 3, 4].map(i => own(decimals['fuel-full'], i * 20 - 40, 8, 19)).join('') +
    write('0.5', 0, 36, 20),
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
    vessel('beaker', -12, 44, 84, 0.5) +
    stroke('M-40 -18h11M-40 0h11M-40 18h11', C.bar, 3) +
    own(decimals.seal, -8, 20, 40) +
    own(decimals.drop, 38, -4, 30),
  'decimal-add': at.lilac + holder('face-player') + partCoin('tenth', -26, 30, 38) + badge('+'),
  'decimal-take': at.mint + holder('face-singer') + partCoin('tenth', -26, 30, 38) + badge('-'),
  'fraction-decimal':
    at.moon +
    own(decimals['lurker-0'], -22, -28, 38) +
    own(decimals['lurker-1'], 16, -28, 38) +
    fraction(11, 2, -30, 22, 50) +
    write('=', -4, 22, 14) +
    write('5.5', 28, 22, 22),
  'mixed-decimal':
    at.moon +
    own(decimals['lurker-3'], -22, -28, 38) +
    own(decimals['lurker-4'], 16, -28, 38) +
    write(2, -41, 22, 20) +
    fraction(1, 2, -26, 22, 42) +
    write('=', -5, 22, 14) +
    write('2.5', 27, 22, 20),
  'decimal-times-whole': at.greenMoon + inSpace('ride-rocket', '×', 7),
  'decimal-copies': at.greenMoon + inSpace('ride-rover', '×', 4, 2),
  'decimal-area': at.greenMoon + inSpace('ride-ring', '×', 4),
  'decimal-share': at.goldMoon + inSpace('ride-saucer', '÷', 6),
  'whole-by-decimal': at.goldMoon + lamps(-22, 14, 58, 10) + own(decimals['lift-comet-desk'], 20, -12, 64) + badge('÷'),
  'decimal-by-decimal':
    at.goldMoon + lamps(-22, 14, 58, 8) + own(decimals['lift-station-desk'], 20, -12, 64) + badge('÷'),

  // Ratio, squares and cubes
  'ratio-pictures':
    at.mint +
    box(-14, -10, 76, 76, 4, '#fff', C.lockedDark, 3) +
    box(-14, -10, 66, 66, 0, C.waterLight) +
    own(ratio['photo-monster'], -14, -10, 60) +
    box(30, 28, 42, 42, 3, '#fff', C.lockedDark, 3) +
    box(30, 28, 36, 36, 0, C.waterLight) +
    own(ratio['photo-monster'], 30, 28, 32),
  'ratio-table':
    at.meadow +
    rowsOf(ratio.tangerine, -36, 0, 28, 1, 3, 29) +
    write(':', -18, 0, 24) +
    rowsOf(ratio.strawberry, 6, 0, 28, 2, 3, 26) +
    own(ratio.juice, 40, 16, 48),
  'ratio-cake':
    at.butter +
    pie(0, -18, 32, 5, 5, { fill: '#F287B4', rim: '#8A4B2E' }) +
    own(ratio.girl, -30, 28, 46) +
    own(ratio.boy, 30, 28, 46),
  'rational-line':
    at.space +
    own(powers.hero, 0, -16, 56) +
    stroke('M-46 16H46', '#fff', 3.5) +
    [-36, -18, 0, 18, 36].map(x => disc(x, 16, 6, '#fff', '#9FB0FF', 2.5)).join('') +
    write('-1', -36, 37, 15, '#fff') +
    write(0, 0, 37, 15, '#fff') +
    write(1, 36, 37, 15, '#fff'),
  'squares-cubes':
    at.mint +
    [
      [-26, 22],
      [0, 22],
      [26, 22],
      [-13, -2],
      [13, -2],
      [0, -26],
    ]
      .map(([x, y]) => own(powers.cube, x, y, 33))
      .join('') +
    write('√', -34, -30, 28),
  proportion:
    at.apricot +
    own(market.scale, -12, 6, 80) +
    own(market['food-tomato'], -14, -26, 32) +
    own(market['money-20'], 20, 36, 58),
};
