// The picture that tells each game in the menus, drawn in a box of 100 x 100. Games that play alike in several grades share one.
import {
  algebraTile,
  arrow,
  axis,
  badge,
  balance,
  card,
  clock,
  coats,
  coin,
  counter,
  cube,
  cylinder,
  fraction,
  grid,
  pie,
  polygon,
  protractor,
  strip,
  write,
} from '../../drawing/figures';
import { box, C, type Drawing, disc, drawing, goldfish, pic, stroke } from '../../drawing/kit';
import { creatures } from '../../drawing/shared/creatures';
import { pictures as area } from '../../src/games/area/pictures';
import { FORMS, type FormName } from '../../src/games/capacity/forms';
import { heightOf, level, type Shape, widthAt, widthOf } from '../../src/games/capacity/water';
import { pictures as comparing } from '../../src/games/comparing/pictures';
import { pictures as counting } from '../../src/games/counting/pictures';
import { caterpillars } from '../../src/games/counting/travellers/caterpillars';
import { ducks } from '../../src/games/counting/travellers/ducks';
import { elephants } from '../../src/games/counting/travellers/elephants';
import { rockets } from '../../src/games/counting/travellers/rockets';
import { pictures as data } from '../../src/games/data/pictures';
import { pictures as fractions } from '../../src/games/fractions/pictures';
import { pictures as groups } from '../../src/games/groups/pictures';
import { pictures as length } from '../../src/games/length/pictures';
import { pictures as market } from '../../src/games/market/pictures';
import { pictures as shapes } from '../../src/games/shapes/pictures';
import { pictures as symmetry } from '../../src/games/symmetry/pictures';
import { pictures as time } from '../../src/games/time/pictures';
import { pictures as ways } from '../../src/games/ways/pictures';
import { pictures as weight } from '../../src/games/weight/pictures';

/** What the game itself shows, so large along its longer side. */
const own = ({ svg, width, height }: Drawing, x: number, y: number, size: number, turn = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size / Math.max(width, height)})">${svg}</g>`;

/** Somebody who lacks a part of itself. */
const longing = (x: number, y: number) =>
  [-7, 7].map(side => disc(x + side, y, 6, '#fff') + disc(x + side + 2, y + 1, 3.4, C.black)).join('') +
  stroke(`M${x - 3} ${y + 13}q4 -4 8 0`, C.ink, 3);
const missing = (d: string) =>
  `<path d="${d}" fill="none" stroke="${C.lockedDark}" stroke-width="4" stroke-dasharray="7 8" stroke-linejoin="round"/>`;

const pizza = (x: number, y: number, r: number, half = false) =>
  `<path d="M${x} ${y - r}A${r} ${r} 0 0 1 ${x} ${y + r}${half ? 'Z' : `A${r} ${r} 0 0 1 ${x} ${y - r}Z`}" fill="#FFD76B" stroke="#D9984F" stroke-width="${r * 0.16}"/>` +
  [
    [0.5, -0.45],
    [0.6, 0.2],
    [0.25, 0.6],
    ...(half
      ? []
      : [
          [-0.1, -0.1],
          [-0.45, -0.5],
          [-0.55, 0.25],
        ]),
  ]
    .map(([right, down]) => disc(x + right * r, y + down * r, r * 0.14, '#E2533B'))
    .join('');

/** Those who carry the numbers of a sequence, with a blank for each gap. */
function sequences<Kind extends string, Coat extends string>(
  kind: Kind,
  pictures: Record<`${Coat}-${'neutral' | 'body'}`, Drawing>,
  coat: Coat,
) {
  const row = (numbers: string, y = 4) => {
    const step = 94 / (numbers.length + 1.65);
    const at = (i: number) => step * (i + 0.5) - 46;
    const parts = [...numbers].map((number, i) =>
      number === ' '
        ? `<circle cx="${at(i)}" cy="${y}" r="${step * 0.44}" fill="#fff" stroke="${C.lockedDark}" stroke-width="2.5" stroke-dasharray="5 4"/>`
        : own(pictures[`${coat}-body`], at(i), y, 1.55 * step) +
          write(number, at(i), y + step * 0.04, step * 0.52, C.ink),
    );
    return parts.join('') + own(pictures[`${coat}-neutral`], at(numbers.length) + step * 0.28, y, 1.75 * step);
  };
  const tiles = {
    choice: row('12 ', -14) + card(3, -18, 32, 28, 30) + card(5, 18, 32, 28, 30),
    gap: row('1 3'),
    gaps: row('5   ', -8) + card(7, 0, 34, 28, 28),
    pair: row('4  '),
    several: row(' 6 8'),
    order: row('   ', -14) + card(1, -30, 34, 26, 28) + card(3, 2, 34, 26, 28) + card(2, 34, 34, 26, 28),
  };
  return Object.fromEntries(Object.entries(tiles).map(([play, svg]) => [`${kind}-${play}`, svg])) as Record<
    `${Kind}-${keyof typeof tiles}`,
    string
  >;
}

const three = (thing: string, size = 42) =>
  pic(thing, -24, -16, size) + pic(thing, 24, -16, size) + pic(thing, 0, 24, size);
const bend = (d: string, color: string = C.bar) => stroke(d, color, 5);
const fish = (x: number, y: number, size: number, flip = false) => pic('tropical-fish', x, y, size, { flip });
const bowl = (x: number, y: number, size: number, swimmers = '') =>
  pic('bowl-back', x, y, size) + swimmers + pic('bowl-front', x, y, size);
const rods = (...lengths: [length: number, color: string][]) =>
  lengths
    .map(([length, color], i) =>
      box(-44 + length / 2, (i - (lengths.length - 1) / 2) * 24, length, 19, 5, color, C.ink, 2),
    )
    .join('');
const sea = `<path d="M-48 6Q-24 -2 0 6T48 6V48H-48Z" fill="${C.water}"/>`;
const locker = box(0, 0, 84, 92, 10, '#8FA9C4', C.bar, 4);
const bars = (...heights: number[]) =>
  heights.map((h, i) => box(-30 + i * 20, 38 - h / 2, 15, h, 3, [C.go, '#F4575B', C.sun, '#6FB6F2'][i % 4])).join('') +
  stroke('M-44 -40V39H44', C.ink, 4);
const lines = (color = C.bar) => stroke('M-42 -20H42M-42 20H42M-20 44L22 -44', color, 5);

/** Its jaws are the sign. */
function crocodile(x: number, y: number, size: number, sign: '<' | '=' | '>' = '<') {
  const [turn, apart] = sign === '=' ? [0, 24] : [25, 0];
  const jaw = (picture: 'crocodile-upper' | 'crocodile-lower', side: 1 | -1) =>
    `<g transform="translate(-88 ${side * apart}) rotate(${side * turn})">${own(creatures[picture], 87, 0, 234)}${box(86, 0, 186, 13, 6, '#F1FFDC')}</g>`;
  const head = disc(-88, 0, 32, '#27994F') + jaw('crocodile-lower', 1) + jaw('crocodile-upper', -1);
  return `<g transform="translate(${x} ${y}) scale(${((sign === '>' ? -1 : 1) * size) / 234} ${size / 234})">${head}</g>`;
}

/** The boy's way over posts, each with its number. */
const posts = (numbers: readonly number[], tops: readonly number[]) =>
  numbers
    .map((number, i) => {
      const [x, top] = [i * 31 - 31, tops[i]];
      return (
        box(x, (top + 48) / 2, 27, 48 - top, 3, C.woodDark) +
        own(comparing['post-top'], x, top, 31) +
        box(x, top + 14, 25, 17, 4, '#fff') +
        write(number, x, top + 14, number > 99 ? 7.5 : 11, C.bar)
      );
    })
    .join('');

/** A bed of earth, or a box for eggs, with places in rows. */
const bed = (x: number, y: number, cell: number, columns: number, rows: number) =>
  box(x, y, cell * columns + 6, cell * rows + 6, 5, '#B97F54', '#7A4B2E', 3) +
  stroke(
    Array.from(
      { length: columns - 1 },
      (_, i) => `M${x + cell * (i + 1 - columns / 2)} ${y - (cell * rows) / 2}v${cell * rows}`,
    ).join('') +
      Array.from(
        { length: rows - 1 },
        (_, i) => `M${x - (cell * columns) / 2} ${y + cell * (i + 1 - rows / 2)}h${cell * columns}`,
      ).join(''),
    '#7A4B2E',
    2,
  );
/** The same thing in rows. */
const rowsOf = (
  picture: Drawing,
  x: number,
  y: number,
  step: number,
  columns: number,
  rows: number,
  size = step * 0.9,
) =>
  Array.from({ length: columns * rows }, (_, i) =>
    own(
      picture,
      x + step * ((i % columns) - (columns - 1) / 2),
      y + step * (Math.floor(i / columns) - (rows - 1) / 2),
      size,
    ),
  ).join('');
const eggBox = (x: number, y: number, columns: number, rows: number, step: number) =>
  box(x, y, step * columns + 8, step * rows + 8, 7, '#1F5C47', '#8A5A36', 4) +
  rowsOf(groups.egg, x, y, step, columns, rows);

const ruler = (y: number, marks: number) =>
  box(0, y, 96, 30, 4, C.sun, C.sunDark, 3) +
  stroke(
    Array.from({ length: marks + 1 }, (_, i) => `M${-41 + (82 * i) / marks} ${y - 12}v${i % 5 ? 8 : 13}`).join(''),
    C.sunInk,
    2.5,
  );

/** Things stand on the plates of the scales, and the heavier side is down. */
function scales(left: string, right: string, sign: '<' | '=' | '>') {
  const lean = { '<': -9, '=': 0, '>': 9 }[sign];
  const plate = (x: number, y: number, things: string) =>
    box(x, y + 8, 41, 15, 4, '#fff', C.line, 2) +
    box(x, y, 45, 7, 3.5, C.sun, C.sunDark, 2) +
    `<g transform="translate(${x} ${y - 3})">${things}</g>`;
  return (
    stroke(`M-24 ${24 + lean}L24 ${24 - lean}`, C.bar, 6) +
    `<path d="M-18 46Q0 20 18 46Z" fill="${C.bar}"/>` +
    plate(-26, 20 + lean, left) +
    plate(26, 20 - lean, right) +
    disc(0, 26, 11, '#fff', C.bar, 3) +
    write(sign, 0, 26, 12, C.bar)
  );
}
/** On its feet. */
const standing = (picture: Drawing, size: number, x = 0) =>
  own(picture, x, (-size * picture.height) / Math.max(picture.width, picture.height) / 2, size);
const kilo = (x: number, y: number, size: number, words: string | number = '') =>
  own(weight.kilograms, x, y, size) + write(words, x, y + size * 0.14, size * 0.34, '#fff');

/** A vessel on its floor, `full` being the share that the water fills. */
function vessel(
  form: FormName,
  x: number,
  floor: number,
  high: number,
  full: number,
  colour: string = C.bar,
  water: string = C.water,
) {
  const { shape, handle } = FORMS[form] as { shape: Shape; handle?: string };
  const scale = high / heightOf(shape);
  const outline = (to: number) => {
    const side = [...shape.filter(([height]) => height < to).map(([height]) => height), to].map(
      height => [(widthAt(shape, height) / 2) * scale, floor - height * scale] as const,
    );
    const left = side.map(([wide, y]) => `${(x - wide).toFixed(1)} ${y.toFixed(1)}`).reverse();
    return `M${[...left, ...side.map(([wide, y]) => `${(x + wide).toFixed(1)} ${y.toFixed(1)}`)].join('L')}`;
  };
  const edge = x + (widthOf(shape) / 2) * scale - 2;
  const grip =
    handle === 'side'
      ? stroke(
          `M${edge} ${floor - high * 0.72}q${high * 0.24} ${high * 0.02} ${high * 0.14} ${high * 0.22}t${-high * 0.16} ${high * 0.2}`,
          colour,
          3.5,
        )
      : '';
  return `${grip}<path d="${outline(heightOf(shape))}Z" fill="#F2FAFF"/><path d="${outline(level(shape, full))}Z" fill="${water}"/>${stroke(outline(heightOf(shape)), colour, 3.5)}`;
}

/** Wagons on their rails, pulled by an engine. */
const train = (words: number, colours: readonly string[]) =>
  colours
    .map((colour, i) => {
      const [x, y] = [i % 2 ? 27 : -23, i < 2 ? -22 : 26];
      return i
        ? box(x, y, 44, 28, 5, '#fff', colour, 5) +
            disc(x - 12, y + 17, 5, C.ink) +
            disc(x + 12, y + 17, 5, C.ink) +
            (i === 1 ? write(words, x, y, 16) : '')
        : own(time['train-bear'], x, y, 48);
    })
    .join('');

/** Two eyes for a shape that lives. */
const eyes = (x: number, y: number, r: number) =>
  [-1.1, 1.1]
    .map(side => disc(x + side * r, y, r, '#fff') + disc(x + side * r, y + r * 0.15, r * 0.55, C.black))
    .join('');
/** Blue paper, on which angles and shapes are drawn in white. */
const paper = box(0, 0, 96, 96, 9, '#1F4F86');
const night = box(0, 0, 96, 96, 9, '#2C3B82');
/** Two strokes of a fence on the meadow. */
const fence = (d: string) => stroke(d, '#fff', 6) + stroke(d, C.woodDark, 6, 'stroke-dasharray="0.1 15"');

const biscuit = { fill: '#F7B05B', rim: '#A8642A' };

const brick = drawing(20, 20, box(0, 0, 20, 20, 4, '#A0714F', '#7A4B2E', 2));

const turf = drawing(20, 20, box(0, 0, 20, 20, 2, '#A5DE8A'));

const constellation = (stars: [x: number, y: number][]) =>
  stroke(`M${stars.map(spot => spot.join(' ')).join('L')}Z`, '#C9D6FF', 2.5) +
  stars.map(([x, y]) => disc(x, y, 4, '#FFF3B0')).join('');

const svg = {
  // Counting
  'ice-cream': own(counting['ice-cream'], 0, 0, 94),
  mango: pic('mango', 0, 0, 88),
  fish: disc(0, 0, 47, C.water) + own(counting['fish-pink'], -4, -16, 52) + own(counting['fish-pink'], 6, 18, 52),
  flower: own(counting.flower, 0, 0, 92),
  'mango-tree':
    pic('mango-tree', -5, -4, 92) + pic('mango', -24, -24, 22) + pic('mango', 2, -14, 22) + pic('basket', 28, 26, 44),
  bubble:
    pic('bubble', -18, 12, 58) +
    pic('bubble', 22, -18, 50) +
    write(7, -18, 12, 26, C.bar) +
    write(4, 22, -18, 22, C.bar),
  pencil: write(8, -14, 4, 66, '#FFB0CB') + pic('pencil', 22, 8, 58),
  // Sequences
  ...sequences('caterpillar', caterpillars, 'green'),
  ...sequences('ducks', ducks, 'pink'),
  ...sequences('elephants', elephants, 'grey'),
  ...sequences('rockets', rockets, 'silver'),
  parcel: own(counting.house, -10, -2, 96) + own(counting.parcel, 26, 26, 44),

  // Comparing and ordering
  'crocodile-fish': crocodile(-8, -8, 80) + pic('fish', 28, -8, 40, { paint: goldfish }),
  'crocodile-equal': crocodile(-4, -12, 84) + disc(28, 28, 20, '#fff', C.bar, 3) + pic('thumbs-up', 28, 28, 26),
  'crocodile-numbers': card(3, -32, 0, 30, 40) + crocodile(0, 0, 34) + card(8, 32, 0, 30, 40),
  'crocodile-coins': crocodile(-6, -12, 84) + coin(100, 30, -12, 38) + coin(10, -20, 32, 32),
  'climb-up': posts([1, 2, 3], [22, 8, -6]) + own(comparing['boy-up-leaps'], -31, -5, 46),
  'climb-hundreds': posts([150, 200, 300], [22, 8, -6]) + own(comparing['boy-up-leaps'], -31, -5, 46),
  'climb-down': posts([3, 2, 1], [-6, 8, 22]) + own(comparing['boy-down-leaps'], 31, -5, 46),
  trays:
    [-24, 24].map(x => box(x, 0, 45, 76, 8, '#24588E', '#163E68', 3)).join('') +
    own(comparing.lock, -24, 0, 40) +
    own(comparing.key, 24, 0, 40),
  rods: rods([84, '#6FB6F2'], [60, C.sun], [36, C.plus]),
  'small-big':
    own(comparing.mouse, -24, -20, 40) +
    own(comparing.elephant, 23, -20, 50) +
    card(16, -24, 24, 42, 36) +
    card(93, 24, 24, 42, 36),
  'small-big-hundreds':
    own(comparing.mouse, -24, -20, 40) + own(comparing.elephant, 23, -20, 50) + card('135', 0, 24, 70, 38),

  // Place value, and sums on the coin machine
  'coins-tens-ones': coin(10, -18, -8, 58) + coin(1, 24, 16, 46),
  'coins-hundreds': coin(100, -14, -14, 64) + coin(10, 26, 12, 42) + coin(1, -4, 34, 30),
  'coin-boxes': coin(10, -20, -22, 42) + coin(1, 20, -22, 42) + card(3, -20, 24) + card(5, 20, 24),
  'coin-boxes-empty':
    [
      [-32, -26],
      [-10, -34],
      [-24, -6],
      [0, -14],
      [-38, 16],
      [-14, 14],
    ]
      .map(([x, y]) => coin(1, x, y, 22))
      .join('') +
    arrow(4, 8, 14, 18) +
    coin(10, 28, 26, 40),
  'coins-drop':
    coin(10, -22, -28, 36) +
    coin(1, 22, -28, 36) +
    arrow(-22, -4, -22, 6, C.go) +
    arrow(22, -4, 22, 6, C.go) +
    card(97, 0, 30, 66, 34),
  'coins-drop-hundreds':
    coin(100, -30, -28, 30) +
    coin(10, 0, -28, 30) +
    coin(1, 30, -28, 30) +
    [-30, 0, 30].map(x => arrow(x, -6, x, 6, C.go)).join('') +
    card(697, 0, 30, 80, 34),
  'coins-plus': coin(1, -20, -14, 48) + coin(1, 18, -14, 48) + badge('+'),
  'coins-plus-tens': coin(10, -20, -10, 54) + coin(1, 20, -20, 40) + badge('+'),
  'coins-plus-hundreds': coin(100, -16, -10, 64) + coin(10, 26, -24, 36) + badge('+'),
  'coins-carry':
    coin(1, -30, -26, 28) +
    coin(1, 0, -26, 28) +
    coin(1, 30, -26, 28) +
    arrow(-16, -6, -16, 4) +
    coin(10, -16, 28, 38) +
    badge('+'),
  'coins-minus': coin(1, -20, -14, 48) + coin(1, 18, -14, 48) + badge('-'),
  'coins-minus-tens': coin(10, -20, -10, 54) + coin(1, 20, -20, 40) + badge('-'),
  'coins-minus-hundreds': coin(100, -16, -10, 64) + coin(10, 26, -24, 36) + badge('-'),
  'coins-change':
    coin(10, -28, -16, 44) + arrow(-2, -16, 14, -16) + coin(1, 34, -30, 26) + coin(1, 34, -2, 26) + badge('-'),
  'coins-share':
    own(creatures['guest-panda'], -24, -26, 40) +
    own(creatures['guest-mouse'], 24, -26, 40) +
    [-24, 24]
      .map(x => box(x, 18, 44, 40, 7, '#F0DCBF', C.woodDark, 3) + coin(10, x - 9, 18, 17) + coin(1, x + 10, 18, 17))
      .join(''),
  'coins-share-rest': coin(10, -24, -18, 40) + coin(1, 14, -18, 32) + badge('÷'),

  // Sums with rabbits, apples, eggs, fish
  'rabbit-plus': pic('rabbit-face', -12, -6, 74) + pic('carrot', 26, -24, 36) + badge('+'),
  'rabbit-minus': pic('rabbit-face', -12, -6, 74) + pic('carrot', 26, -24, 36) + badge('-'),
  'carrots-plus':
    pic('thought-balloon', 0, -8, 92) + pic('carrot', -14, -14, 36) + pic('carrot', 16, -14, 36) + badge('+'),
  'apple-groups': [-24, 24].map(x => own(groups.plate, x, 0, 49) + rowsOf(groups.apple, x, 0, 18, 2, 2)).join(''),
  'apple-boxes':
    [-24, 24]
      .map((x, i) => own(groups.plate, x, -20, 46) + (i ? '' : rowsOf(groups.apple, x, -20, 19, 2, 1)))
      .join('') +
    own(groups.apple, 6, 30, 30) +
    own(groups.apple, 34, 30, 30) +
    own(groups.apple, -22, 30, 30),
  'egg-groups': eggBox(0, -24, 3, 1, 26) + eggBox(0, 24, 3, 1, 26),
  'egg-nests': [-26, 24].map(y => own(groups.nest, 0, y, 82) + rowsOf(groups.egg, 0, y, 20, 2, 1, 28)).join(''),
  'egg-basket': own(groups.hen, -20, -16, 56) + eggBox(6, 30, 4, 1, 20),
  'egg-times': eggBox(0, -14, 4, 2, 21) + badge('×'),
  'egg-slide': own(groups.hen, -26, -18, 44) + eggBox(2, 28, 5, 2, 15),
  'grid-array': bed(0, 0, 27, 3, 3) + rowsOf(groups.carrot, 0, -13.5, 27, 3, 2, 25),
  'cube-sets': rowsOf(groups.tomato, -22, -22, 18, 2, 3) + arrow(4, -22, 18, -10) + bed(18, 24, 19, 3, 2),
  'cube-strips':
    box(0, -28, 88, 26, 6, C.goPale, C.go, 3) + rowsOf(groups.tomato, 0, -28, 20, 4, 1) + bed(0, 20, 20, 4, 2),
  'fish-tanks':
    pic('tank', 0, 0, 92) + pic('fish', -18, 2, 32, { paint: goldfish }) + pic('fish', 20, 12, 32, { paint: goldfish }),
  'rabbits-share':
    pic('rabbit-face', -24, -20, 46) +
    pic('rabbit-face', 24, -20, 46) +
    pic('carrot', -24, 28, 34) +
    pic('carrot', 24, 28, 34),
  'rabbits-share-rest':
    pic('rabbit-face', -8, -14, 62) + pic('carrot', -28, 30, 34) + pic('carrot', 2, 32, 34) + badge('÷'),
  'rabbit-keys': [-24, 24]
    .map(
      x => pic('rabbit-face', x, 22, 44) + box(x, -22, 40, 42, 7, '#FFE3B0', C.woodDark, 3) + pic('carrot', x, -22, 30),
    )
    .join(''),
  'long-division':
    stroke('M-14 -18V34M-14 -18H44', C.ink, 6) +
    write(4, -34, 8, 34) +
    write(92, 16, 8, 34) +
    write(23, 16, -36, 22, C.plus),
  'long-multiplication': bed(8, 12, 32, 2, 2) + write(23, 8, -36, 15, C.bar) + write(14, -37, 12, 13, C.bar),

  // Fractions
  'equal-parts':
    disc(-6, -6, 42, '#FFD76B', '#D9984F', 7) +
    [
      [-26, -20],
      [10, -26],
      [-24, 14],
      [14, 10],
    ]
      .map(([x, y]) => disc(x, y, 6, '#E2533B'))
      .join('') +
    stroke('M-6 -46V34M-46 -6H34', '#A8642A', 4) +
    pic('mouse-face', 28, 30, 40, { halo: true }),
  'equal-shapes':
    box(-34, -6, 6, 76, 3, C.woodDark) +
    polygon('-31,-40 3,-40 3,4 -31,4', coats.sun) +
    polygon('3,-40 37,-40 37,4 3,4', { fill: '#FFF0B3', rim: C.sunDark }) +
    `<path d="M-46 22H46L34 44H-34Z" fill="#D9434A"/>`,
  'missing-piece':
    polygon('-2,-40 -42,-40 -42,40 -2,40', coats.sun) +
    [
      [-32, -28, 5],
      [-12, 26, 6],
      [-30, 22, 3],
    ]
      .map(([x, y, r]) => disc(x, y, r, '#E8B02E'))
      .join('') +
    longing(-22, -6) +
    missing('M8 -40H46V40H8Z'),
  'missing-half':
    polygon('-2,-42 -2,38 -46,38', { fill: '#F9A8C9', rim: '#A8642A' }) + longing(-18, 18) + missing('M8 -34V38H46Z'),
  'missing-slice':
    polygon('0,-46 -12,-14 -46,-12 -20,9 -29,42 0,23 29,42 20,9 0,0', coats.sun) +
    longing(-4, 14) +
    missing('M8 -40L18 -13L45 -11L24 6L8 -2Z'),
  'missing-tile':
    polygon('-46,38 0,38 0,-40', coats.go) +
    `<path d="M-34 31H-7V-14Z" fill="none" stroke="#fff" stroke-width="3" stroke-dasharray="6 5"/>` +
    missing('M8 -28V38H46Z'),
  'flower-crayon':
    [0, 1, 2, 3, 4, 5, 6, 7]
      .map(
        i =>
          `<path transform="translate(-8 -8) rotate(${i * 45})" d="M0-8C-16-22-12-40 0-40S16-22 0-8Z" fill="${i < 3 ? C.go : '#fff'}" stroke="${C.bar}" stroke-width="3"/>`,
      )
      .join('') +
    disc(-8, -8, 7, C.sun, C.sunDark, 2) +
    own(fractions['crayon-green'], 28, 26, 46),
  pinwheel: pic('pinwheel', 0, 0, 96),
  'pinwheel-half': pic('pinwheel', -12, 0, 84) + fraction(1, 2, 32, 0, 44),
  'fair-plates':
    pie(0, -22, 25, 4, 4) +
    [-24, 24].map(x => own(groups.plate, x, 26, 42)).join('') +
    own(creatures['guest-rabbit'], -38, 10, 26) +
    own(creatures['guest-cat'], 38, 10, 26),
  'pizza-halves': pizza(-22, -14, 23) + pizza(8, -14, 23, true) + fraction(3, 2, 32, 20, 40),
  'apple-set':
    rowsOf(groups.apple, 0, -26, 22, 4, 2) +
    own(fractions['apple-basket'], -22, 24, 46) +
    own(fractions['apple-basket'], 24, 24, 46),
  'fraction-signs': pie(-28, 0, 21, 2, 1) + write('>', 0, 0, 26) + pie(28, 0, 21, 4, 1),
  'fraction-things':
    pic('strawberry', -26, -20, 34) +
    pic('strawberry', 4, -20, 34) +
    pic('lemon', -12, 18, 34) +
    fraction(2, 3, 32, 4, 48),
  'fraction-strip':
    `<path d="M-48 6Q-24 -2 0 6T48 6V24H-48Z" fill="${C.water}"/>` +
    strip(0, -4, 92, 24, 4, 1, { fill: C.wood, rim: C.woodDark }) +
    fraction(1, 4, 0, -34, 26) +
    pic('chipmunk', -30, 34, 30),
  'fraction-choice': [-24, 24]
    .map(
      (x, i) =>
        vessel('jar', x, 34, 60, i ? 0.38 : 0.62, C.bar, '#FF9F45') +
        stroke(`M${x - 14} -10h9M${x - 14} 4h9M${x - 14} 18h9`, C.bar, 2.5),
    )
    .join(''),
  'fraction-equal': strip(0, -20, 88, 28, 10, 6, coats.blue) + strip(0, 20, 88, 28, 5, 3),

  // Decimals and larger numbers
  'decimal-cards': card('0.5', -16, -16, 62, 42) + card('0.05', 10, 22, 74, 42, coats.sun),
  hundredths:
    box(0, 0, 96, 96, 7, '#5F3820') +
    Array.from({ length: 100 }, (_, i) =>
      box(9.2 * Math.floor(i / 10) - 41.4, 9.2 * (i % 10) - 41.4, 7.6, 7.6, 1.5, i < 40 ? '#FF8DBA' : '#8F5B3A'),
    ).join(''),
  'decimal-board': grid(-12, -10, 7.2, 10, 10, 25) + card('0.25', 12, 30, 70, 34),
  'rupee-point': pic('note-10', -4, -22, 80) + coin(1, -26, 22, 34) + card('1.5', 20, 24, 50, 36),
  'notes-chart': grid(0, 0, 28, 3, 3, 3, coats.blue) + coin(1, 28, 28, 22) + coin(10, 0, 28, 22) + coin(10, 0, 2, 22),
  'locker-wheels': locker + [-25, 0, 25].map((x, i) => card([4, 7, 2][i], x, 0, 23, 36)).join(''),
  'locker-strips':
    locker +
    strip(0, -18, 60, 18, 1, 1, coats.go) +
    strip(-8, 4, 44, 18, 1, 1, coats.blue) +
    strip(-16, 26, 28, 18, 1, 1),
  'locker-grid': locker + grid(0, 0, 16, 4, 4, 0, coats.blue) + pic('key', 22, 22, 40),
  'number-row':
    card(2, -32, -20, 29, 40) +
    card(4, 0, -20, 29, 40) +
    card('?', 32, -20, 29, 40, coats.sun) +
    pic('monkey', -12, 28, 44) +
    pic('banana', 26, 30, 30),
  'number-triangle':
    stroke('M0 -30L-34 32H34Z', C.sun, 5) +
    card(3, 0, -32, 30, 30) +
    card(6, -32, 32, 30, 30) +
    card(5, 32, 32, 30, 30) +
    disc(0, 8, 14, C.sun, C.sunDark, 3) +
    write(20, 0, 8, 12),

  // Length and weight
  'high-low':
    own(length['thing-cloud'], 14, -26, 66) +
    own(length['thing-bird'], 14, -26, 32) +
    own(length['thing-honeybee'], -20, 24, 50),
  'big-small': own(length['thing-tyre-wide'], -16, 0, 84) + own(length['thing-tyre-narrow'], 34, 8, 66),
  'length-order': [length['thing-spoon'], length['thing-screwdriver'], length['thing-pencil'], length['thing-flute']]
    .map((thing, i) => own(thing, 22 * i - 33, 28 - 9.5 * i, 34 + 19 * i))
    .join(''),
  feet:
    own(length['lying-baguette'], 0, -16, 94) +
    own(length['unit-pencil'], -23, 24, 46) +
    own(length['unit-pencil'], 23, 24, 46),
  tape: own(length['thing-key'], 0, -18, 72, 90) + ruler(24, 10),
  'tape-pieces': own(length['thing-flute'], 0, -32, 86, 90) + ruler(0, 5) + ruler(33, 5),
  'heavy-light':
    `<g transform="rotate(-14 0 20)">${box(0, 18, 96, 9, 4.5, C.plus, C.plusDark, 2)}<g transform="translate(0 14)">${standing(weight['thing-elephant'], 44, -26)}${standing(weight.feather, 24, 34)}</g></g>` +
    polygon('0,20 16,46 -16,46', { fill: C.bar, rim: C.bar }, 2),
  balance: scales(standing(weight['thing-key'], 36), standing(weight['thing-book'], 42), '<'),
  'balance-things': scales(
    standing(weight['thing-melon'], 46),
    standing(weight.tangerine, 22, -11) + standing(weight.tangerine, 22, 11),
    '>',
  ),
  'balance-weights': scales(standing(weight['thing-duck'], 46), kilo(-11, -11, 22, 1) + kilo(11, -11, 22, 1), '>'),
  'balance-read':
    scales(standing(weight['thing-rooster'], 44), kilo(-11, -11, 22, 2) + kilo(11, -11, 22, 1), '=') +
    write('?', -26, -36, 1),
  kilograms: scales(standing(weight['thing-basket'], 46), kilo(0, -15, 30, 5), '>'),
  'kilograms-tap': scales(standing(weight['thing-rooster'], 40, -8) + kilo(14, -9, 18, 2), kilo(0, -15, 30, 5), '='),
  grams: scales(standing(weight['thing-handbag'], 44), kilo(-11, -12, 24, 1) + own(weight.grams, 12, -10, 19), '='),
  market:
    own(market.father, -14, -10, 70) +
    own(market['money-100'], 14, 18, 50, -14) +
    own(market['money-20'], 20, 32, 50, 4),

  // Capacity
  'half-full': [0.95, 0.5, 0.2].map((full, i) => vessel('glass', 32 * i - 32, 24, 42, full)).join(''),
  'jug-order':
    vessel('glass', -36, 44, 26, 0.8, C.plus) +
    vessel('jar', -12, 44, 42, 0.8, C.bar) +
    vessel('bottle', 26, 44, 86, 0.85, '#E3A512'),
  'jug-signs':
    vessel('bottle', -30, 36, 78, 0.85, '#E3A512') + write('>', 2, 4, 24) + vessel('glass', 32, 36, 42, 0.85, C.plus),
  'fill-tank': vessel('can', -16, 44, 84, 0.35, C.minus) + vessel('bottle', 32, 44, 50, 0.85),
  'fill-compare':
    vessel('glass', -30, 4, 38, 0, '#7E57C2') +
    vessel('bowl', 18, 4, 23, 0, '#D9434A') +
    vessel('cup', -4, 44, 26, 0.85) +
    write('?', -34, 30, 20) +
    write('?', 28, 30, 20),
  'fill-two':
    vessel('mug', -18, 42, 66, 0.4, C.minus) +
    vessel('glass', 35, 42, 32, 0.85) +
    vessel('glass', 35, 2, 32, 0.85, C.sunDark, '#FF9F45'),
  'jar-small': vessel('tank', -14, 40, 62, 0.3) + vessel('glass', 36, 40, 30, 0.85) + stroke('M-42 -12H16', C.plus, 4),
  'jar-bottle': vessel('jug', -18, 44, 74, 0.4, '#D9434A') + vessel('jar', 35, 44, 34, 0.95),
  'jar-sum': vessel('jar', -30, 22, 52, 0.9) + write('+', 2, -4, 24) + vessel('jar', 32, 22, 40, 0.9),

  // Time
  'day-events':
    pic('sunrise', -22, -20, 46) +
    pic('school', 22, -20, 46) +
    pic('fork-and-knife-with-plate', -22, 24, 44) +
    pic('bed', 22, 24, 46),
  week: train(7, ['', C.bar, C.goDark, '#FF9F45']),
  months: train(12, ['', '#7E57C2', C.sunDark, C.minus]),
  calendar: pic('calendar', 0, 0, 88),
  'calendar-days': pic('tear-off-calendar', 0, 0, 88),
  'clock-read': clock(0, 0, 44, 3, 0),
  'clock-set': clock(-6, -6, 38, 10, 10) + pic('backhand-index-pointing-up-medium', 28, 28, 42, { halo: true }),
  'clock-digital': clock(0, -20, 27, 4, 30) + card('4:30', 0, 28, 82, 40),
  'clock-world': pic('globe-showing-asia-australia', -12, -10, 66) + clock(26, 24, 22, 9, 0),

  // Data
  'bar-graph': bars(40, 66, 26, 52),
  'toy-racks': [-33, 0, 33]
    .map(
      (x, i) =>
        box(x, 0, 30, 94, 5, '#fff', C.woodDark, 4) +
        [data['square-green'], data['circle-red'], data['triangle-blue']]
          .slice(i, i + 1)
          .flatMap(toy => Array.from({ length: 3 - i }, (_, row) => own(toy, x, 30 - row * 26, 24)))
          .join(''),
    )
    .join(''),
  tally:
    own(data['any-red'], -34, -24, 28) +
    stroke('M-10 -38V-10M2 -38V-10M14 -38V-10M26 -38V-10M-16 -16L34 -32', C.ink, 5) +
    own(data['any-blue'], -34, 24, 28) +
    stroke('M-10 10V38M2 10V38M14 10V38', C.ink, 5),

  // Shapes
  'picture-tiles':
    own(shapes.door, -24, -24, 42) +
    own(shapes['wall-clock'], 24, -24, 42) +
    own(shapes['pizza-slice'], -24, 25, 42) +
    own(shapes.chessboard, 24, 24, 42),
  'roll-slide':
    stroke('M-46 4L46 40', C.woodDark, 6) +
    own(shapes['rider-football'], -24, -12, 38) +
    bend('M0 -30a26 22 0 0 1 36 18M38 -28L36 -12L22 -14'),
  'box-round':
    own(shapes['standing-drum'], -24, -12, 46) +
    own(shapes['end-drum'], 24, -12, 44) +
    own(shapes.slides, -23, 32, 44) +
    own(shapes['like-ball'], 25, 32, 44),
  'shape-eraser':
    box(0, -4, 96, 82, 6, '#2F7D5A', C.woodDark, 5) +
    stroke('M-34 -30H-4V-8H-34Z', '#fff', 4) +
    stroke('M22 -30L36 -8H8Z', '#FFB0CF', 4) +
    stroke('M-34 20a14 9 0 1 0 28 0a14 9 0 1 0 -28 0', '#FFE37A', 4) +
    own(shapes.sponge, 22, 28, 46),
  'shape-things':
    disc(0, 0, 48, C.water) +
    `<path d="M-40 -20H4A22 22 0 0 1 -40 -20Z" fill="#F2609A"/><path d="M-4 14H40A22 22 0 0 1 -4 14Z" fill="${C.go}"/>` +
    polygon('24,-34 38,-12 10,-12', coats.sun, 3) +
    polygon('-32,10 -14,10 -14,32 -32,32', { fill: '#F4575B', rim: '#C23A3E' }, 3) +
    eyes(-18, -12, 5) +
    eyes(18, 22, 5) +
    eyes(24, -18, 3.6) +
    eyes(-23, 19, 4),
  solids:
    own(shapes['form-cube'], -24, -24, 46) +
    own(shapes['form-sphere'], 24, -24, 44) +
    own(shapes['form-cone'], -24, 25, 44) +
    own(shapes['form-cylinder'], 24, 25, 44),
  'solid-things':
    own(shapes['form-cube'], -20, -22, 48) +
    own(shapes.die, 28, -16, 38) +
    own(shapes['magic-cube'], -26, 28, 38) +
    own(shapes['toy-block'], 18, 26, 40),
  'shape-right':
    [
      ['-40,-38 -10,-30 -14,-2 -44,-10', coats.sun, -27],
      ['28,-42 46,-26 38,-2 14,-4 8,-28', { fill: '#F4575B', rim: '#C23A3E' }, 27],
    ]
      .map(
        ([points, coat, x]) =>
          polygon(points as string, coat as typeof coats.sun) +
          stroke(`M${x} 2l8 6l-16 8l16 8l-16 8l8 6`, C.inkSoft, 4),
      )
      .join('') + stroke('M-44 44H44', C.go, 6),
  'cookie-shapes':
    box(0, 0, 96, 84, 8, '#6B3A78', '#4D2459', 4) +
    polygon('-22,-30 -6,-4 -38,-4', { fill: '#F4575B', rim: '#FFD9A8' }, 3) +
    polygon('8,-28 38,-28 38,-6 8,-6', { fill: '#FF9F45', rim: '#FFD9A8' }, 3) +
    disc(-22, 20, 13, C.go, '#FFD9A8', 3) +
    polygon('23,6 39,18 33,34 13,34 7,18', { fill: '#BC97F5', rim: '#FFD9A8' }, 3),
  'hung-shapes':
    [-32, 0, 32]
      .map(
        (x, i) =>
          box(x, 6, 32, 84, 0, ['#FAC9B8', '#FBE7A1', '#C9D3F5'][i]) +
          box(x, -40, 32, 14, 4, i % 2 ? '#fff' : '#F4575B'),
      )
      .join('') +
    polygon('-44,-22 -20,-22 -20,2 -44,2', coats.blue, 3) +
    polygon('-8,-24 8,-24 8,12 -8,12', coats.blue, 3) +
    disc(32, -8, 12, C.blue, C.bar, 3) +
    polygon('-32,14 -18,38 -46,38', coats.blue, 3) +
    polygon('-12,22 12,22 12,38 -12,38', coats.blue, 3) +
    polygon('32,14 45,27 32,40 19,27', coats.blue, 3),
  'baked-shapes':
    [-25, 25].map(y => box(0, y, 96, 46, 8, '#B4BFCC', '#7C8A9C', 3)).join('') +
    [
      polygon('-36,-36 -16,-36 -16,-14 -36,-14', biscuit, 3),
      `<ellipse cx="6" cy="-25" rx="15" ry="10" fill="${biscuit.fill}" stroke="${biscuit.rim}" stroke-width="3"/>`,
      polygon('34,-38 42,-14 26,-14', biscuit, 3),
      disc(-28, 25, 13, biscuit.fill, biscuit.rim, 3),
      polygon('2,12 15,22 10,37 -6,37 -11,22', biscuit, 3),
      polygon('26,16 42,16 36,36 24,36', biscuit, 3),
    ].join(''),
  'lines-curves':
    box(0, 0, 96, 90, 5, '#FDF3DB', C.sunDark, 6) +
    stroke('M-22 30V-2L0 -26L22 -2V30H-22M-28 4L0 -26L28 4', C.bar, 5) +
    stroke('M-8 30V16a8 8 0 0 1 16 0V30', C.plus, 5),
  'angle-piece':
    polygon('-46,32 -12,-14 46,-14 12,32', biscuit) +
    `<path d="M-46 32L-28 7.6A30 30 0 0 1 -16 32Z" fill="${C.plus}"/>` +
    `<path d="M18 -26V-46A30 30 0 0 1 42 -30Z" fill="${C.go}"/>`,
  sides:
    box(0, 0, 96, 90, 5, '#FDF3DB', C.sunDark, 6) +
    stroke('M-16 -24H16L30 24H-30Z', C.bar, 6) +
    [
      [-16, -24],
      [16, -24],
      [30, 24],
      [-30, 24],
    ]
      .map(([x, y]) => disc(x, y, 7.5, C.sun, C.bar, 3))
      .join(''),
  'shape-slide':
    `<path d="M2 0H42L22 46Z" fill="${biscuit.fill}" stroke="${biscuit.rim}" stroke-width="4" stroke-linejoin="round"/><circle cx="22" cy="-16" r="17" fill="#fff" stroke="${C.lockedDark}" stroke-width="3" stroke-dasharray="6 5"/>` +
    disc(-28, -16, 18, '#F287B4', C.plusDark, 3) +
    arrow(-26, 14, -8, 4),
  tangram:
    polygon('-42,-42 42,-42 0,0', coats.plus, 3) +
    polygon('-42,-42 0,0 -42,42') +
    polygon('42,-42 42,0 21,21 21,-21', coats.sun, 3) +
    polygon('0,0 21,-21 21,21', coats.go, 3) +
    polygon('0,0 21,21 0,42 -21,21', coats.wood, 3),
  'tangram-cat':
    polygon('-24,-44 -4,-24 -24,-4 -44,-24', coats.sun, 3) +
    polygon('-24,-4 16,36 -24,36', coats.plus, 3) +
    polygon('-4,16 36,36 16,-4', coats.blue, 3) +
    polygon('16,36 46,36 46,6', coats.go, 3),
  cells: rowsOf(brick, 0, 0, 19, 5, 5) + box(9.5, -19, 38, 38, 3, C.blue, C.bar, 3),
  'snakes-ladders': grid(0, 0, 22, 4, 4, 0, coats.sun) + pic('ladder', -18, 6, 62) + pic('snake', 24, -2, 50),
  directions:
    own(ways.robot, 0, 0, 38) +
    arrow(0, -24, 0, -42) +
    arrow(0, 24, 0, 42) +
    arrow(-24, 0, -42, 0) +
    arrow(24, 0, 42, 0),
  circle:
    box(0, 0, 96, 90, 5, '#FDF3DB', C.sunDark, 6) +
    disc(0, 0, 33, '#DDF0FD', C.bar, 5) +
    stroke('M-30 0H30', C.plus, 5) +
    disc(0, 0, 5, C.ink),
  'orange-slices':
    pie(-6, -6, 40, 6, 6, { fill: '#FF9F45', rim: '#FFE9CF' }) +
    disc(-6, -6, 42, 'none', '#F08A24', 6) +
    card(6, 30, 30, 34, 38),
  mirror:
    own(symmetry['triangle-ruler'], -25, 0, 42) +
    `<g transform="scale(-1 1)" opacity=".55">${own(symmetry['triangle-ruler'], -25, 0, 42)}</g>` +
    stroke('M0 -44V44', C.waterDark, 5),
  'dot-symmetry':
    paper +
    stroke('M0 -36L-34 -8L-20 0L-34 26L0 36', '#fff', 5) +
    `<path d="M0 -42V42" stroke="${C.waterLight}" stroke-width="3.5" stroke-dasharray="6 6"/><path d="M0 -36L34 -8L20 0L34 26L0 36" fill="none" stroke="#FF9BC6" stroke-width="5" stroke-dasharray="7 8"/>`,
  'symmetry-lines':
    paper +
    polygon('-30,-30 30,-30 30,30 -30,30', coats.sun, 3) +
    `<path d="M0 -42V42M-42 0H42M-38 -38L38 38M-38 38L38 -38" stroke="#fff" stroke-width="3.5" stroke-dasharray="6 6"/>`,
  'symmetry-kinds':
    paper +
    polygon('0,0 -18,-38 16,-38', coats.blue, 3) +
    polygon('0,0 18,38 -16,38', coats.blue, 3) +
    bend('M28 -12a30 30 0 0 1 -4 30M36 10L23 20L18 5', C.sun),
  perimeter:
    box(0, 0, 96, 96, 9, '#2E8B4A') +
    polygon('-36,-34 -14,-34 -14,-4 14,-4 14,-34 36,-34 36,34 -36,34', { fill: '#A5DE8A', rim: '#A5DE8A' }, 2) +
    fence('M-36 -34H-14V-4H14V-34H36V34H-36Z') +
    own(area.sheep, 0, 16, 34),
  area: box(0, 0, 96, 96, 9, '#2E8B4A') + rowsOf(turf, 0, 0, 21, 4, 4),
  'perimeter-area': box(0, 0, 96, 96, 9, '#2E8B4A') + rowsOf(turf, 0, 0, 21, 3, 3) + fence('M-34 -34H34V34H-34Z'),
  protractor: paper + protractor(0, 22, 42, 0, 60),
  'angle-make':
    paper + protractor(0, 22, 42, 0, 45) + pic('backhand-index-pointing-up-medium', 28, 10, 36, { halo: true }),
  'angle-draw': paper + protractor(0, 22, 42, 0, 40) + pic('pencil', 26, -14, 42),
  'angle-kinds':
    stroke('M-40 -6L-10 -6L-10 -38', C.bar, 7) +
    stroke('M4 -6H44M4 -6L30 -36', C.go, 7) +
    stroke('M-8 40H34M-8 40L-38 16', C.plus, 7),
  constellations:
    night +
    constellation([
      [-26, -30],
      [-8, -12],
      [-30, 0],
    ]) +
    constellation([
      [16, -34],
      [36, -26],
      [34, -6],
      [12, -8],
    ]) +
    constellation([
      [-22, 16],
      [-4, 26],
      [-10, 40],
      [-34, 40],
      [-38, 26],
    ]) +
    constellation([
      [18, 14],
      [38, 20],
      [28, 38],
    ]),
  turns:
    paper +
    polygon('-36,0 -8,-20 20,0 -8,20', { fill: '#FF8A2B', rim: '#D3541D' }, 3) +
    polygon('20,0 38,-16 38,16', { fill: '#FF8A2B', rim: '#D3541D' }, 3) +
    bend('M-28 -26a36 36 0 0 1 50 -4M26 -42L23 -28L9 -31', C.sun),
  'turns-half':
    paper +
    polygon('0,-30 8,-10 30,-9 13,4 19,26 0,13 -19,26 -13,4 -30,-9 -8,-10', coats.sun, 3) +
    bend('M-34 -24a42 42 0 0 0 -2 46M-44 10L-35 24L-23 12', '#fff'),

  // Algebra
  'tiles-add':
    algebraTile('x²', -22, -20, 46, 46) +
    algebraTile('x', 18, -20, 18, 46) +
    algebraTile('1', 20, 24, 22, 22) +
    write('+', -22, 24, 30),
  'tiles-subtract':
    algebraTile('x²', -22, -20, 46, 46) +
    algebraTile('x', 18, -20, 18, 46, false) +
    algebraTile('1', 20, 24, 22, 22, false) +
    write('-', -22, 24, 30),
  'tiles-simplify':
    algebraTile('x', -34, 0, 18, 56) +
    algebraTile('x', -12, 0, 18, 56) +
    algebraTile('x', 12, 0, 18, 56, false) +
    badge('='),
  'tiles-multiply-1': algebraTile('x', -26, 0, 24, 60) + write('×', 0, 0, 24) + algebraTile('x', 26, 0, 24, 60),
  'tiles-multiply-2':
    algebraTile('', -14, 8, 44, 44) +
    algebraTile('', 24, 8, 16, 44) +
    algebraTile('x', -44, 8, 12, 44, false) +
    algebraTile('', -14, -34, 44, 12, false) +
    algebraTile('', 24, -34, 12, 12, false),
  'tiles-multiply-3':
    algebraTile('', -18, -14, 42, 42) +
    algebraTile('', 18, -14, 18, 42) +
    algebraTile('', -18, 24, 42, 18) +
    algebraTile('', 18, 24, 18, 18),
  'tiles-divide': algebraTile('x²', -18, -14, 42, 42) + algebraTile('', 18, -14, 18, 42) + badge('÷'),
  'tiles-factors':
    algebraTile('', -6, 10, 40, 40) + algebraTile('', 28, 10, 16, 40) + stroke('M-44 -12V32M-28 -36H40', C.bar, 7),
  identities:
    algebraTile('a²', -16, -16, 46, 46) +
    algebraTile('', 22, -16, 20, 46, false) +
    algebraTile('', -16, 22, 46, 20, false) +
    algebraTile('', 22, 22, 20, 20),
  'balance-tiles': balance(
    algebraTile('', -6, -8, 10, 26) + algebraTile('', 8, -2, 12, 12),
    algebraTile('', -8, -2, 12, 12) + algebraTile('', 8, -2, 12, 12),
  ),
  'balance-both': balance(
    algebraTile('', -7, -8, 10, 26) + algebraTile('', 7, -8, 10, 26),
    algebraTile('', -7, -8, 10, 26) + algebraTile('', 8, -2, 12, 12),
  ),
  'balance-cars': balance(pic('automobile', 0, -2, 34), pic('automobile', 0, -2, 24)) + badge('?'),
  'fish-plus': bowl(-22, 6, 50, fish(-24, 12, 24)) + bowl(26, 6, 50, fish(24, 12, 24)) + write('+', 2, -34, 24),
  'fish-minus': bowl(-22, 6, 50, fish(-24, 12, 24)) + bowl(26, 6, 50) + write('-', 2, -34, 24),
  'fish-minus-blank': bowl(-22, -4, 48, fish(-24, 0, 24)) + bowl(26, -4, 48) + card('-?', 2, 34, 54, 30),
  'fish-times': three('bowl-back', 44) + fish(-26, -12, 20) + fish(22, -12, 20) + fish(-2, 28, 20) + badge('×'),
  'fish-times-blank': pic('amphora', -22, -8, 56) + pic('amphora', 22, -8, 56) + card('×?', 0, 34, 54, 30),
  'fish-divide': pic('tank', -8, -12, 72) + fish(-12, -10, 30) + bowl(-22, 32, 30) + bowl(14, 32, 30) + badge('÷'),
  maze: stroke('M-42 -42H42V42H-42V-20H20V20H-18V2', C.bar, 7) + disc(2, 2, 7, C.plus),
  memory:
    card('n', -24, -20, 38, 44) +
    card(5, 20, -20, 38, 44, coats.sun) +
    box(-24, 28, 38, 44, 8, C.bar, C.barDark, 3) +
    box(20, 28, 38, 44, 8, C.bar, C.barDark, 3),
  matchsticks:
    pic('matchstick', -14, 24, 46) +
    pic('matchstick', -25, 4, 46, { turn: -60 }) +
    pic('matchstick', -3, 4, 46, { turn: 60 }) +
    pic('matchstick', 8, -16, 46) +
    pic('matchstick', 19, 4, 46, { turn: -60 }),
  'input-output': card('n', -32, 0, 28, 40) + arrow(-12, 0, 6, 0) + card('2n', 30, 0, 40, 40, coats.sun),
  cannons:
    pic('cannon', -20, 20, 50) + pic('cannon', 24, 20, 50, { flip: true }) + disc(0, -26, 18, C.plus, C.plusDark, 4),
  'term-baskets':
    pic('basket', -26, 24, 42) +
    pic('basket', 26, 24, 42) +
    pic('red-apple', 0, -20, 46) +
    write('2x', 0, -16, 16, '#fff'),
  'triangle-puzzle':
    polygon('-22,-36 -44,2 0,2', coats.sun) +
    polygon('22,-36 0,2 44,2', coats.blue) +
    polygon('-22,-36 22,-36 0,2', coats.plus) +
    polygon('-22,42 -44,4 0,4', coats.go),

  // Whole numbers below and above zero
  'counters-times':
    counter('+', -28, -20) + counter('+', 4, -20) + counter('+', -28, 12) + counter('+', 4, 12) + badge('×'),
  'counters-times-minus':
    counter('-', -28, -20) + counter('-', 4, -20) + counter('+', -28, 12) + counter('+', 4, 12) + badge('×'),
  'counters-times-both':
    counter('-', -28, -20) + counter('-', 4, -20) + counter('-', -28, 12) + counter('-', 4, 12) + badge('×'),
  'counters-times-first':
    counter('-', -28, -20) + counter('+', 4, -20) + counter('-', -28, 12) + counter('+', 4, 12) + badge('×'),
  'counters-divide':
    counter('+', -28, -20) + counter('+', 4, -20) + counter('+', -28, 12) + counter('+', 4, 12) + badge('÷'),
  'counters-divide-minus':
    counter('-', -28, -20) + counter('-', 4, -20) + counter('+', -28, 12) + counter('+', 4, 12) + badge('÷'),
  'counters-divide-both':
    counter('-', -28, -20) + counter('-', 4, -20) + counter('-', -28, 12) + counter('-', 4, 12) + badge('÷'),
  'counters-divide-first':
    counter('-', -28, -20) + counter('+', 4, -20) + counter('-', -28, 12) + counter('+', 4, 12) + badge('÷'),
  'counters-add-same':
    [-28, 0, 28].map(x => counter('+', x, -22)).join('') + [-28, 0].map(x => counter('+', x, 12)).join('') + badge('+'),
  'counters-add-plus':
    [-28, 0, 28].map(x => counter('+', x, -22)).join('') + [-28, 0].map(x => counter('-', x, 12)).join('') + badge('+'),
  'counters-add-minus':
    [-28, 0, 28].map(x => counter('-', x, -22)).join('') + [-28, 0].map(x => counter('+', x, 12)).join('') + badge('+'),
  'counters-take-plus':
    [-28, 0, 28].map(x => counter('+', x, -22)).join('') + [-28, 0].map(x => counter('+', x, 12)).join('') + badge('-'),
  'counters-take-minus':
    [-28, 0, 28].map(x => counter('-', x, -22)).join('') + [-28, 0].map(x => counter('-', x, 12)).join('') + badge('-'),
  'counters-take-mixed':
    [-28, 0, 28].map(x => counter('+', x, -22)).join('') + [-28, 0].map(x => counter('-', x, 12)).join('') + badge('-'),
  levels:
    stroke('M-10 -40H40M-10 -20H40M-10 20H40M-10 40H40', C.lockedDark, 4) +
    stroke('M-16 0H44', C.ink, 6) +
    write(0, -34, 0, 22) +
    pic('cat', 20, -20, 36),
  kingfisher: sea + pic('kingfisher', 4, -20, 58) + pic('fish', -18, 28, 32, { paint: goldfish }),
  'kingfisher-perch':
    stroke('M-46 -4H10', C.woodDark, 7) +
    pic('kingfisher', -20, -28, 46) +
    sea.replace('M-48 6', 'M-48 12') +
    pic('fish', 20, 28, 32, { paint: goldfish }),
  'apple-seller':
    pic('red-apple', -22, -16, 48) +
    pic('green-apple', 22, 14, 48) +
    write('+', -22, -12, 20, '#fff') +
    write('-', 22, 18, 20, '#fff'),
  'frog-dice': grid(0, 0, 22, 4, 4, 8, coats.go) + pic('frog-sitting', -10, -6, 56) + card('+3', 26, 28, 40, 34),
  'frog-compare':
    pic('frog-sitting', 0, -18, 56) + card('-4', -26, 28, 40, 36) + write('<', 2, 28, 20) + card(2, 30, 28, 32, 36),
  'frog-sums':
    pic('frog-sitting', -4, -18, 56) +
    pic('sign-die', -24, 28, 36) +
    pic('sign-die', 20, 28, 36) +
    write('+', -24, 26, 18) +
    write(5, 20, 26, 18),
  'frog-jumps':
    grid(0, 28, 22, 4, 1, 4, coats.go) +
    pic('frog-sitting', -22, -6, 44) +
    bend('M-4 -24q24 -22 38 24M20 -10L34 0L42 -14'),

  // Factors and multiples
  'egg-rows':
    box(0, 0, 90, 74, 12, C.sunPale, C.sunDark, 4) +
    [0, 1, 2, 3, 4, 5].map(i => pic('egg', -28 + (i % 3) * 28, i < 3 ? -17 : 17, 28)).join(''),
  'factor-puzzle':
    card(12, 0, -24, 48, 42, coats.sun) +
    stroke('M-8 0L-20 12M8 0L20 12', C.ink, 5) +
    card(3, -24, 30, 32, 34) +
    card(4, 24, 30, 32, 34),
  multiples: [3, 6, 9].map((n, i) => card(n, -30 + i * 30, 24 - i * 22, 28, 34)).join('') + arrow(-40, -4, -8, -32),
  'common-factor':
    grid(0, -22, 18, 4, 1, 4, coats.go) + grid(0, 8, 18, 4, 1, 2, coats.blue) + card(2, 0, 36, 36, 26, coats.sun),
  'common-multiple':
    strip(0, -22, 84, 28, 3, 3, coats.blue) + strip(0, 14, 84, 28, 2, 2, coats.go) + arrow(37, 40, 37, 28, C.plus),
  'odd-even': [0, 1, 2, 3, 4].map(i => pic('egg', i % 2 ? 16 : -16, -30 + Math.floor(i / 2) * 30, 30)).join(''),
  prime: card(7, 0, 0, 56, 66, coats.sun) + pic('sparkles', 30, -26, 34),

  // Fractions, grades 6 and 7
  'shaded-cubes': grid(0, -18, 22, 4, 1, 3, coats.go) + fraction(3, 4, 0, 22, 42),
  'equal-pairs': strip(0, -28, 88, 26, 2, 1, coats.blue) + write('=', 0, 0, 20) + strip(0, 28, 88, 26, 4, 2),
  'bars-compare': strip(0, -24, 88, 26, 3, 2, coats.blue) + strip(-14, 14, 60, 26, 5, 2) + badge('>'),
  'mixed-number': pie(-24, -14, 22, 3, 3) + pie(24, -14, 22, 3, 2) + write(1, -10, 28, 26) + fraction(2, 3, 10, 28, 32),
  'fraction-line': axis(20, 7, 4),
  'pieces-add': pie(-24, -10, 22, 4, 1) + pie(24, -10, 22, 4, 2, coats.blue) + badge('+'),
  'stacks-add': grid(-24, -4, 16, 1, 5, 2, coats.blue) + grid(6, -4, 16, 1, 5, 1) + badge('+'),
  'stacks-join': grid(-30, 0, 16, 1, 5, 3, coats.blue) + arrow(-12, 0, 8, 0) + grid(28, 0, 16, 1, 5, 5, coats.go),
  'pieces-take': pie(-10, -6, 34, 5, 3) + badge('-'),
  'stacks-take': grid(-24, -4, 16, 1, 5, 4, coats.blue) + grid(6, -4, 16, 1, 5, 2) + badge('-'),
  'stacks-match': grid(-26, 0, 16, 1, 5, 3, coats.blue) + write('=', 0, 0, 22) + grid(26, 0, 16, 1, 5, 3),
  'rods-like': rods([84, C.sun], [56, C.go]) + badge('+'),
  'rods-whole': write(5, -30, 0, 38) + write('=', -4, 0, 18) + fraction(5, 1, 28, 0, 56),
  'rods-divide': rods([84, C.sun], [28, C.plus]) + badge('÷'),
  'rods-divide-whole': rods([84, C.sun], [42, '#6FB6F2']) + card(2, 30, 28, 32, 34),
  'whole-divide-rods': card(2, -26, -22, 34, 38) + rods([84, C.go]) + badge('÷'),
  'rods-times-1': rods([56, C.go], [56, C.go], [56, C.go]) + badge('×'),
  'rods-times-2': rods([84, C.sun], [42, C.sun]) + badge('×'),
  'rods-times-3': rods([70, C.plus], [70, C.plus], [35, '#6FB6F2']) + badge('×'),
  'rods-unlike-add': rods([84, '#6FB6F2'], [63, C.plus]) + badge('+'),
  'rods-unlike-take': rods([84, '#6FB6F2'], [63, C.plus]) + badge('-'),

  // Decimals, grades 6 and 7
  'grid-decimal': grid(-14, -12, 6.4, 10, 10, 30, coats.go) + card('0.3', 18, 30, 56, 34),
  'tens-ones-decimal': grid(-26, 0, 8, 1, 10, 10, coats.go) + grid(6, -12, 12, 2, 3, 5) + card('0.15', 14, 32, 66, 30),
  'bar-decimal':
    grid(0, -28, 9, 10, 1, 4, coats.go) +
    fraction(4, 10, -28, 16, 42) +
    write('=', -4, 16, 14) +
    write('0.4', 26, 16, 20),
  'place-table': grid(0, 0, 22, 4, 3, 4, coats.blue) + disc(0, 22, 5, C.plus),
  'place-table-drag': pic('coin-10', -22, -32, 28) + arrow(-22, -14, -22, 6) + grid(0, 18, 22, 4, 2, 4, coats.blue),
  rounding: axis(14, 5, 3) + arrow(16, 38, 38, 38),
  'decimal-line': axis(14, 11, 7) + write('0.7', 4, 40, 18),
  'grids-compare': grid(-26, 0, 4.2, 10, 10, 60, coats.go) + write('>', 0, 0, 20) + grid(26, 0, 4.2, 10, 10, 30),
  'decimal-signs': card('1.2', -6, -24, 66, 38) + card('2.1', -16, 20, 58, 38, coats.sun) + badge('<'),
  'bucket-meter':
    pic('bucket', -20, 0, 60) + stroke('M28 -40V40M20 -20H36M20 0H36M20 20H36', C.ink, 4) + disc(28, 10, 8, C.plus),
  'decimal-add': coin(1, -24, -18, 42) + write('.', -2, -20, 30) + coin(10, 22, -18, 42) + badge('+'),
  'decimal-take': pic('wallet', -8, -8, 74) + badge('-'),
  'fraction-decimal': fraction(5, 2, -30, 0, 56) + write('=', -8, 0, 14) + write('2.5', 24, 0, 22),
  'mixed-decimal': write(1, -40, 0, 26) + fraction(1, 2, -24, 0, 42) + write('=', -4, 0, 14) + write('1.5', 26, 0, 20),
  'decimal-times-whole': grid(-14, -8, 7, 10, 10, 35, coats.go) + badge('×'),
  'decimal-copies': grid(-24, -10, 4, 10, 10, 30) + grid(20, -10, 4, 10, 10, 30) + badge('×'),
  'decimal-area':
    grid(-8, -8, 7, 10, 10, 0, coats.blue) +
    `<rect x="-43" y="-43" width="42" height="35" fill="${C.plus}" opacity=".7"/>` +
    badge('×'),
  'decimal-share': grid(0, -20, 5, 10, 10, 40, coats.go) + box(-24, 34, 34, 18, 5, '#fff', C.bar, 3) + badge('÷'),
  'whole-by-decimal': box(-20, -10, 46, 46, 5, C.sun, C.sunDark, 3) + grid(24, -10, 9, 1, 5, 5, coats.go) + badge('÷'),
  'decimal-by-decimal': grid(-26, -8, 8, 3, 8, 24, coats.go) + grid(16, -8, 8, 1, 8, 8) + badge('÷'),

  // Ratio, squares and cubes
  'ratio-pictures':
    pic('cupcake', -28, -16, 34) + pic('cupcake', -28, 18, 34) + write(':', 0, 0, 34) + pic('cookie', 28, 0, 38),
  'ratio-table':
    grid(0, 0, 28, 3, 2, 3, coats.blue) + write(2, -28, 14, 16) + write(4, 0, 14, 16) + write(6, 28, 14, 16),
  'ratio-cake': pic('pancakes', -16, -8, 62) + card('3:1', 18, 28, 56, 36),
  'rational-line': axis(10, 7, 2) + write('-1', -30, 36, 18) + write(0, 0, 36, 18) + write(1, 28, 36, 18),
  'squares-cubes': grid(-22, -12, 14, 3, 3, 9, coats.blue) + cube(26, 10, 40) + write('√', -20, 32, 22),
  proportion: pic('balance', -8, -8, 74) + pic('tomato', 26, 24, 34) + pic('note-20', -20, 34, 44),

  // Lines and angles, grade 7
  'protractor-turned': `<g transform="rotate(-24)">${protractor(0, 20, 43, 0, 70)}</g>`,
  'angle-pairs': `${stroke('M-42 30H42M0 30V-38M0 30L34 -18', C.bar, 6)}<path d="M0 30V6a24 24 0 0 1 14 4z" fill="${C.plus}"/>`,
  'angle-crossing':
    stroke('M-40 -26L40 26M-40 26L40 -26', C.bar, 7) +
    `<path d="M0 0L-20 13a24 24 0 0 1 0 -26z" fill="${C.plus}"/><path d="M0 0L20 13a24 24 0 0 0 0 -26z" fill="${C.plus}"/>`,
  parallels: lines(),
  'triangle-angles': pic('watermelon', 0, 0, 92),
  congruence:
    polygon('-26,-30 -6,14 -46,14', coats.sun) + polygon('26,-8 46,36 6,36', coats.sun) + write('=', 4, -18, 20),
  'triangle-sticks':
    stroke('M-40 30H40', C.plus, 9) + stroke('M-40 30L-4 -32', C.go, 9) + stroke('M40 30L10 -28', C.sunDark, 9),
  pythagoras:
    polygon('-16,12 14,12 -16,-18', coats.sun, 3) +
    polygon('-16,12 14,12 14,42 -16,42', coats.blue, 3) +
    polygon('-16,12 -16,-18 -46,-18 -46,12', coats.go, 3) +
    polygon('14,12 -16,-18 14,-48 44,-18', coats.plus, 3),

  // Solids and measures, grades 7 and 8
  'shape-twins': polygon('-44,-20 -8,-20 -8,16 -44,16') + pic('framed-picture', 24, 4, 52),
  'solid-pictures': cylinder(-24, 0, 40, 54) + pic('canned-food', 24, 4, 50),
  'cross-section': pic('kiwi-fruit', -8, -6, 72) + pic('kitchen-knife', 24, 16, 56),
  'shape-kinds':
    pic('stop-sign', -24, -20, 42) + pic('pizza', 24, -20, 42) + pic('window', -24, 24, 44) + pic('cookie', 24, 24, 42),
  'cube-views': cube(-16, 16, 40) + cube(-16, -18, 40) + cube(22, 22, 40) + pic('eye', 28, -24, 38),
  map: pic('world-map', 0, 0, 92) + pic('round-pushpin', 14, -12, 46),
  'faces-edges': cube(0, 0, 78) + disc(0, -43.7, 7, C.plus) + stroke('M39 -22V22', C.sun, 6),
  'inner-shape': polygon('-44,-32 44,-32 44,32 -44,32') + polygon('0,-20 24,18 -24,18', coats.sun),
  nets: [
    [-11, -33],
    [-11, -11],
    [-33, -11],
    [11, -11],
    [-11, 11],
    [-11, 33],
  ]
    .map(([x, y]) => box(x + 6, y, 22, 22, 2, C.sun, C.sunDark, 3))
    .join(''),
  'unit-cubes': [
    [0, 6],
    [-20, 17],
    [20, 17],
    [0, 28],
    [0, -16],
  ]
    .map(([x, y]) => cube(x, y, 40))
    .join(''),
  'inner-circle': disc(0, 0, 43, C.sunPale, C.sunDark, 5) + polygon('-26,-26 26,-26 26,26 -26,26'),
  'cylinder-volume': cylinder(0, 4, 56, 60, C.water, C.waterLight) + stroke('M0 -26H28', C.plus, 5),
};

export type GamePicture = keyof typeof svg;

/** The tiles as pictures of the menus' pack: "tile-mango" is the picture of "mango". */
export const tiles = Object.fromEntries(
  Object.entries(svg).map(([name, body]) => [`tile-${name}`, drawing(100, 100, body)]),
) as { [name in GamePicture as `tile-${name}`]: Drawing };
