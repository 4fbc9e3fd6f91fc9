// The tiles of grades 1 to 5 on numbers and sums.
import { arrow, badge, card, coats, coin, fraction, grid, pie, polygon, strip, write } from '../../../drawing/figures';
import { portraits } from '../../../drawing/friends';
import { eyes } from '../../../drawing/friends/parts';
import { box, C, type Drawing, disc, each, goldfish, pic, stroke } from '../../../drawing/kit';
import { creatures } from '../../../drawing/shared/creatures';
import { pictures as comparing } from '../../../src/games/comparing/pictures';
import { pictures as counting } from '../../../src/games/counting/pictures';
import { caterpillars } from '../../../src/games/counting/travellers/caterpillars';
import { ducks } from '../../../src/games/counting/travellers/ducks';
import { elephants } from '../../../src/games/counting/travellers/elephants';
import { rockets } from '../../../src/games/counting/travellers/rockets';
import { pictures as decimals } from '../../../src/games/decimals/pictures';
import { pictures as fractions } from '../../../src/games/fractions/pictures';
import { pictures as groups } from '../../../src/games/groups/pictures';
import { holder, own, rowsOf, vessel } from './parts';
import { at } from './places';

/** Draws the eyes and the mouth of a shape that misses a part of itself. */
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

/** Draws a safe with a face, in a room of this colour. */
const safe = (room: 'lilac' | 'mint' | 'leaf') =>
  at[room] + box(0, -2, 98, 94, 12, '#C9DAEC', C.bar, 5) + eyes(0, -28, 13, 9);

/** Draws a wheel with eight sails on a post. The first sails have colours. */
const windWheel = (x: number, y: number, r: number, colours: readonly string[]) =>
  stroke(`M${x} ${y}V48`, C.woodDark, 6) +
  each(
    8,
    i =>
      `<path transform="translate(${x} ${y}) rotate(${45 * i})" d="M0 0L0 ${-r}L${0.7 * r} ${-0.7 * r}Z" fill="${colours[i] ?? '#fff'}" stroke="${C.bar}" stroke-width="2.5" stroke-linejoin="round"/>`,
  ) +
  disc(x, y, 6, C.sun, C.sunDark, 2);

/** Draws a bed full of one crop. (x, y) is its first plant. */
const patch = (crop: string, x: number, y: number, columns: number, rows: number) =>
  box(x + 7.5 * (columns - 1), y + 7.5 * (rows - 1), 15 * columns + 4, 15 * rows + 4, 4, '#8F6238') +
  each(columns * rows, i => pic(crop, x + 15 * (i % columns), y + 15 * Math.floor(i / columns), 15));

/** Draws the tiles of sequences: followers carry numbers, and some are missing behind their leader. */
function sequences<Kind extends string, Coat extends string>(
  kind: Kind,
  pictures: Record<`${Coat}-${'neutral' | 'body' | 'bead' | 'gap'}`, Drawing>,
  coat: Coat,
  place: string,
) {
  const leader = (x: number, y: number, size: number) => own(pictures[`${coat}-neutral`], x, y, size);
  /** Draws a follower with its number, or the place of a missing one. */
  const one = (number: string, x: number, y: number, size: number, look: 'body' | 'bead' = 'body') => {
    const picture = pictures[`${coat}-${number === ' ' ? 'gap' : look}`];
    return (
      own(picture, x, y, (size * Math.max(picture.width, picture.height)) / 118) + write(number, x, y, size * 0.42)
    );
  };
  const row = (digits: string, x: number, y: number, size: number, look?: 'body' | 'bead') =>
    [...digits].map((number, i) => one(number, x + size * (i - (digits.length - 1) / 2), y, size, look)).join('');
  const round = [...'2    7'].map((number, i) => {
    const turn = (Math.PI * i) / 5;
    return one(number, -41 * Math.cos(turn), 22 - 48 * Math.sin(turn), 25);
  });
  const tiles = {
    choice: row('78', -10, -22, 44, 'bead') + row('6 ', -22, 26, 34) + leader(31, 24, 46),
    gap: leader(-6, -24, 56) + row('1 3', 0, 24, 35),
    gaps: leader(0, 22, 50) + round.join(''),
    pair: row('6 8', -7, -24, 32) + one(' ', -24, 22, 38) + leader(20, 20, 62),
    several: row('1 3', -6, -24, 32) + row(' 5 ', 0, 24, 34),
    order: row('312', -6, -24, 32, 'bead') + row('   ', 0, 24, 34),
  };
  return Object.fromEntries(
    Object.entries(tiles).map(([task, svg]) => [
      `${kind}-${task}`,
      `${place}<g transform="translate(-2) scale(.95)">${svg}</g>`,
    ]),
  ) as Record<`${Kind}-${keyof typeof tiles}`, string>;
}

/** Draws a crocodile whose jaws are the sign. */
function crocodile(x: number, y: number, size: number, sign: '<' | '>' = '<') {
  const jaw = (picture: 'crocodile-upper' | 'crocodile-lower', turn: number) =>
    `<g transform="translate(-88 0) rotate(${turn})">${own(creatures[picture], 87, 0, 234)}${box(86, 0, 186, 13, 6, '#F1FFDC')}</g>`;
  const scale = size / 234;
  return `<g transform="translate(${x} ${y}) scale(${sign === '>' ? -scale : scale} ${scale})">${disc(-88, 0, 32, '#27994F')}${jaw('crocodile-lower', 25)}${jaw('crocodile-upper', -25)}</g>`;
}

/** Draws the posts on which the boy climbs, each with its number. */
const posts = (labels: readonly number[], tops: readonly number[]) =>
  labels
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

/** Draws a garden bed with places in rows. */
const bed = (x: number, y: number, cell: number, columns: number, rows: number) =>
  box(x, y, cell * columns + 6, cell * rows + 6, 5, '#B97F54', '#7A4B2E', 3) +
  stroke(
    each(columns - 1, i => `M${x + cell * (i + 1 - columns / 2)} ${y - (cell * rows) / 2}v${cell * rows}`) +
      each(rows - 1, i => `M${x - (cell * columns) / 2} ${y + cell * (i + 1 - rows / 2)}h${cell * columns}`),
    '#7A4B2E',
    2,
  );

const eggBox = (x: number, y: number, columns: number, rows: number, step: number) =>
  box(x, y, step * columns + 8, step * rows + 8, 8, '#FBD0E0', '#B0457A', 4) +
  rowsOf(groups.egg, x, y, step, columns, rows);

export const numbers = {
  // Counting
  'ice-cream': at.mint + own(counting['ice-cream'], 0, 0, 94),
  mango:
    at.meadow +
    [
      [-20, -12],
      [18, -10],
      [-2, -26],
    ]
      .map(([x, y]) => pic('mango', x, y, 44))
      .join('') +
    pic('basket', 0, 16, 80),
  fish: at.sea + own(counting['fish-pink'], -8, -20, 60) + own(counting['fish-pink'], 8, 18, 60),
  flower: at.butter + own(counting.flower, 0, 0, 92),
  'mango-tree':
    at.meadow +
    pic('mango-tree', -5, -4, 92) +
    pic('mango', -24, -24, 22) +
    pic('mango', 2, -14, 22) +
    pic('basket', 28, 26, 44),
  bubble:
    at.sea +
    pic('bubble', -18, 12, 58) +
    pic('bubble', 22, -18, 50) +
    write(7, -18, 12, 26, C.bar) +
    write(4, 22, -18, 22, C.bar),
  pencil: at.sea + write(8, -14, 4, 66, '#FFB0CB') + pic('pencil', 22, 8, 58),

  // Sequences
  ...sequences('caterpillar', caterpillars, 'green', at.meadow),
  ...sequences('ducks', ducks, 'pink', at.lake),
  ...sequences('elephants', elephants, 'grey', at.savanna),
  ...sequences('rockets', rockets, 'silver', at.space),
  parcel: at.street + own(counting.house, -10, -2, 96) + own(counting.parcel, 26, 26, 44),

  // Comparing and ordering
  'crocodile-fish': at.lake + crocodile(-8, 4, 92) + pic('fish', 30, 4, 44, { paint: goldfish }),
  'crocodile-equal':
    at.lake + crocodile(-4, -4, 94) + disc(30, 30, 21, '#fff', C.bar, 3) + pic('thumbs-up', 30, 30, 28),
  'crocodile-numbers': at.garden + card(3, -39, 0, 29, 46) + crocodile(2, 0, 47) + card(8, 39, 0, 29, 46),
  'crocodile-coins': at.lake + crocodile(-12, -4, 84) + coin(100, 32, -2, 38) + coin(10, -4, 36, 32),
  'climb-up': at.meadow + posts([1, 2, 3], [22, 8, -6]) + own(portraits['friend-boy-glad'], -28, -4, 52),
  'climb-hundreds': at.meadow + posts([150, 200, 300], [22, 8, -6]) + own(portraits['friend-boy-glad'], -28, -4, 52),
  'climb-down': at.meadow + posts([3, 2, 1], [-6, 8, 22]) + own(portraits['friend-boy-glad'], 28, -4, 52),
  trays:
    at.apricot +
    [-26, 26].map(x => box(x, -4, 49, 84, 9, '#FFF3DF', C.woodDark, 4)).join('') +
    own(comparing.lock, -26, -4, 42) +
    own(comparing.key, 26, -4, 62),
  rods:
    at.garden +
    box(0, -34, 92, 20, 5, C.blue, C.bar, 3) +
    box(-14, -8, 64, 20, 5, C.sun, C.sunDark, 3) +
    crocodile(0, 28, 44, '>'),
  'small-big':
    at.meadow +
    own(portraits['friend-mouse'], -28, -22, 46) +
    own(portraits['friend-elephant'], 20, -20, 62) +
    card(16, -27, 28, 48, 40) +
    card(93, 27, 28, 48, 40),
  'small-big-hundreds':
    at.meadow +
    own(portraits['friend-mouse'], -28, -22, 46) +
    own(portraits['friend-elephant'], 20, -20, 62) +
    card('135', 0, 28, 82, 40),

  // Place value, and sums on the coin machine
  'coins-tens-ones': at.butter + holder('face-robot') + coin(10, -20, 30, 38) + coin(1, 20, 30, 38),
  'coins-hundreds':
    at.butter + holder('face-robot') + coin(100, -32, 30, 32) + coin(10, 0, 30, 32) + coin(1, 32, 30, 32),
  'coin-boxes': at.butter + coin(10, -20, -22, 42) + coin(1, 20, -22, 42) + card(3, -20, 24) + card(5, 20, 24),
  'coin-boxes-empty':
    at.butter +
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
    at.butter +
    coin(10, -22, -28, 36) +
    coin(1, 22, -28, 36) +
    arrow(-22, -4, -22, 6, C.go) +
    arrow(22, -4, 22, 6, C.go) +
    card(97, 0, 30, 66, 34),
  'coins-drop-hundreds':
    at.butter +
    coin(100, -35, -26, 32) +
    coin(10, -3, -26, 32) +
    coin(1, 28, -20, 30) +
    [-35, -3, 28].map(x => arrow(x, -3, x, 7, C.go)).join('') +
    card(697, 0, 30, 84, 34),
  'coins-plus': at.leaf + holder('face-pig') + coin(1, -28, 30, 36) + badge('+'),
  'coins-plus-tens': at.leaf + holder('face-pig') + coin(10, -28, 30, 36) + coin(1, 2, 32, 28) + badge('+'),
  'coins-plus-hundreds': at.leaf + holder('face-pig') + coin(100, -28, 30, 38) + coin(10, 2, 32, 28) + badge('+'),
  'coins-carry':
    at.leaf +
    coin(1, -36, -26, 30) +
    coin(1, -6, -26, 30) +
    coin(1, 24, -26, 30) +
    arrow(-16, -6, -16, 4) +
    coin(10, -16, 28, 40) +
    badge('+'),
  'coins-minus': at.pink + holder('face-monster') + coin(1, -28, 30, 36) + badge('-'),
  'coins-minus-tens': at.pink + holder('face-monster') + coin(10, -28, 30, 36) + coin(1, 2, 32, 28) + badge('-'),
  'coins-minus-hundreds': at.pink + holder('face-monster') + coin(100, -28, 30, 38) + coin(10, 2, 32, 28) + badge('-'),
  'coins-change':
    at.pink + coin(10, -30, -14, 44) + arrow(-5, -14, 6, -14) + coin(1, 20, -26, 26) + coin(1, 36, -4, 26) + badge('-'),
  'coins-share':
    at.blue +
    holder('face-pig', -25, -18, 50) +
    holder('face-elephant', 25, -18, 52) +
    [-25, 25]
      .map(x => box(x, 24, 46, 32, 8, '#fff', C.bar, 3) + coin(10, x - 10, 24, 21) + coin(1, x + 11, 24, 18))
      .join(''),
  'coins-share-rest':
    at.blue +
    holder('face-pig', -34, -20, 34) +
    holder('face-elephant', 1, -20, 36) +
    holder('face-cow', 35, -14, 34) +
    coin(10, -30, 26, 38) +
    coin(1, 2, 28, 30) +
    badge('÷'),

  // Sums with rabbits, apples, eggs, fish
  'rabbit-plus': at.meadow + own(portraits['friend-rabbit'], -12, -6, 95) + pic('carrot', 26, -24, 36) + badge('+'),
  'rabbit-minus': at.meadow + own(portraits['friend-rabbit'], -12, -6, 95) + pic('carrot', 26, -24, 36) + badge('-'),
  'carrots-plus':
    at.meadow +
    pic('thought-balloon', 0, -8, 92) +
    pic('carrot', -14, -14, 36) +
    pic('carrot', 16, -14, 36) +
    badge('+'),
  'apple-groups':
    at.mint +
    own(portraits['friend-cat'], -26, -12, 68) +
    own(portraits['friend-rabbit'], 26, -14, 72) +
    [-26, 26].map(x => own(groups.plate, x, 30, 50) + rowsOf(groups.apple, x, 26, 19, 2, 1)).join(''),
  'apple-boxes':
    at.meadow +
    [-26, 26]
      .map((x, i) => own(groups.plate, x, -18, 50) + (i ? '' : rowsOf(groups.apple, x, -21, 20, 2, 1)))
      .join('') +
    rowsOf(groups.apple, 0, 28, 32, 3, 1),
  'egg-groups': at.meadow + eggBox(0, -24, 3, 1, 29) + eggBox(0, 24, 3, 1, 29),
  'egg-nests':
    at.meadow +
    [-26, 26]
      .map(
        x =>
          own(portraits['friend-hen'], x, -14, 62) +
          own(groups.nest, x, 28, 50) +
          rowsOf(groups.egg, x, 24, 16, 2, 1, 22),
      )
      .join(''),
  'egg-basket': at.meadow + own(portraits['friend-hen'], -22, -12, 80) + eggBox(14, 32, 3, 1, 23),
  'egg-times': at.meadow + eggBox(0, -16, 4, 2, 23) + badge('×'),
  'egg-slide': at.meadow + own(portraits['friend-hen'], -24, -20, 62) + eggBox(2, 28, 5, 2, 17),
  'grid-array': at.garden + bed(0, 0, 27, 3, 3) + rowsOf(groups.carrot, 0, -13.5, 27, 3, 2, 25),
  'cube-sets': at.garden + rowsOf(groups.tomato, -22, -22, 18, 2, 3) + arrow(4, -22, 18, -10) + bed(18, 24, 19, 3, 2),
  'cube-strips':
    at.garden +
    box(0, -28, 88, 26, 6, C.goPale, C.go, 3) +
    rowsOf(groups.tomato, 0, -28, 20, 4, 1) +
    bed(0, 20, 20, 4, 2),
  'fish-tanks':
    at.sea +
    own(groups.tank, 0, -16, 100) +
    own(groups.fish, -24, -18, 30) +
    own(groups.fish, 14, -12, 30) +
    [-26, 26].map(x => own(portraits['friend-cat'], x, 26, 52)).join(''),
  'rabbits-share':
    at.meadow +
    own(portraits['friend-rabbit'], -24, -20, 59) +
    own(portraits['friend-rabbit'], 24, -20, 59) +
    pic('carrot', -24, 28, 34) +
    pic('carrot', 24, 28, 34),
  'rabbits-share-rest':
    at.meadow +
    own(portraits['friend-rabbit'], -8, -14, 79) +
    pic('carrot', -28, 30, 34) +
    pic('carrot', 2, 32, 34) +
    badge('÷'),
  'rabbit-keys':
    at.meadow +
    [-24, 24]
      .map(
        x =>
          own(portraits['friend-rabbit'], x, 22, 56) +
          box(x, -22, 40, 42, 7, '#FFE3B0', C.woodDark, 3) +
          pic('carrot', x, -22, 30),
      )
      .join(''),
  'long-division':
    at.mint +
    box(0, -21, 100, 62, 6, '#2F5D4C', C.woodDark, 4) +
    write(4, -30, -7, 20, '#fff') +
    stroke('M-15 -20V5M-15 -20H30', '#fff', 3.5) +
    write(92, 9, -5, 20, '#fff') +
    write(23, 9, -34, 15, C.sun) +
    (['schoolgirl', 'boy', 'girl', 'schoolboy'] as const)
      .map((child, i) => own(portraits[`friend-${child}`], 26 * i - 39, 28, 44))
      .join(''),
  'long-multiplication':
    at.garden +
    patch('ear-of-corn', -41, -18, 4, 3) +
    patch('strawberry', 26, -18, 2, 3) +
    patch('broccoli', -41, 33, 4, 1) +
    patch('tulip', 26, 33, 2, 1) +
    card('23×14', -6, -41, 66, 22),

  // Fractions
  'equal-parts':
    at.rose +
    pizza(-6, -6, 40) +
    stroke('M-6 -46V34M-46 -6H34', '#A8642A', 4) +
    pic('mouse-face', 28, 30, 40, { halo: true }),
  'equal-shapes':
    at.sea +
    box(-34, -6, 6, 76, 3, C.woodDark) +
    polygon('-31,-40 3,-40 3,4 -31,4', coats.sun) +
    polygon('3,-40 37,-40 37,4 3,4', { fill: '#FFF0B3', rim: C.sunDark }) +
    `<path d="M-46 22H46L34 44H-34Z" fill="#D9434A"/>`,
  'missing-piece':
    at.rose +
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
    at.blue +
    polygon('-2,-42 -2,38 -46,38', { fill: '#FFB23F', rim: '#A8642A' }) +
    longing(-18, 18) +
    missing('M8 -34V38H46Z'),
  'missing-slice':
    at.mint +
    polygon('0,-46 -12,-14 -46,-12 -20,9 -29,42 0,23 29,42 20,9 0,0', coats.sun) +
    longing(-4, 14) +
    missing('M8 -40L18 -13L45 -11L24 6L8 -2Z'),
  'missing-tile':
    at.pink +
    polygon('-46,38 0,38 0,-40', coats.go) +
    `<path d="M-34 31H-7V-14Z" fill="none" stroke="#fff" stroke-width="3" stroke-dasharray="6 5"/>` +
    missing('M8 -28V38H46Z'),
  'flower-crayon':
    at.meadow + windWheel(-6, -10, 38, [C.blue, C.blue, C.blue]) + own(fractions['crayon-blue'], 30, 28, 48),
  pinwheel:
    at.meadow +
    windWheel(-12, -12, 36, [C.red, C.red, C.red, C.go, C.go, C.blue, C.blue, C.blue]) +
    own(portraits['friend-panda'], 32, 20, 62),
  'pinwheel-half': at.meadow + windWheel(-16, -10, 34, [C.red, C.red, C.red, C.red]) + fraction(1, 2, 36, 6, 54),
  'fair-plates':
    at.rose +
    pie(0, -28, 22, 4, 4) +
    own(portraits['friend-rabbit'], -32, 0, 56) +
    own(portraits['friend-cat'], 32, 2, 54) +
    [-28, 28].map(x => own(groups.plate, x, 36, 46)).join(''),
  'pizza-halves': at.leaf + pizza(-22, -14, 23) + pizza(8, -14, 23, true) + fraction(3, 2, 32, 20, 40),
  'apple-set':
    at.meadow +
    rowsOf(groups.apple, 0, -26, 22, 4, 2) +
    own(fractions['apple-basket'], -22, 24, 46) +
    own(fractions['apple-basket'], 24, 24, 46),
  'fraction-signs': at.garden + pie(-33, 0, 20, 2, 1) + crocodile(0, 0, 36, '>') + pie(34, 0, 20, 4, 1),
  'fraction-things':
    at.leaf +
    pic('strawberry', -26, -20, 34) +
    pic('strawberry', 4, -20, 34) +
    pic('lemon', -12, 18, 34) +
    fraction(2, 3, 32, 4, 48),
  'fraction-strip':
    at.sea +
    `<path d="M-48 6Q-24 -2 0 6T48 6V24H-48Z" fill="${C.water}"/>` +
    strip(0, -4, 92, 24, 4, 1, { fill: C.wood, rim: C.woodDark }) +
    fraction(1, 4, 0, -34, 26) +
    pic('chipmunk', -30, 34, 30),
  'fraction-choice':
    at.mint +
    [-25, 25]
      .map(
        (x, i) =>
          vessel('jar', x, 40, 58, i ? 0.38 : 0.62, C.bar, '#FF9F45') +
          stroke(`M${x - 14} -4h10M${x - 14} 9h10M${x - 14} 22h10`, C.bar, 2.5),
      )
      .join(''),
  'fraction-equal': at.blue + strip(0, -22, 100, 34, 10, 6, coats.blue) + strip(0, 20, 100, 34, 5, 3),

  // Decimals and larger numbers
  'decimal-cards':
    at.board +
    card('0.5', -20, -28, 58, 38) +
    card('0.05', 14, 10, 74, 38, coats.sun) +
    own(portraits['friend-squirrel'], -36, 30, 44),
  hundredths:
    at.meadow +
    box(-2, -4, 96, 92, 7, '#fff', C.bar, 3) +
    each(100, i => disc(8.6 * Math.floor(i / 10) - 40.7, 8.4 * (i % 10) - 41.8, 3.4, i < 40 ? C.plus : '#D9E3EE')) +
    own(portraits['friend-duck'], 30, 26, 56),
  'decimal-board':
    at.rose +
    own(decimals['board-empty'], -4, -8, 88) +
    each(2, i => own(decimals['board-strip'], 8.8 * i - 43.6, -8, 88)) +
    each(5, i => own(decimals['board-square'], -26, 8.8 * i - 47.6, 8.8)) +
    card('0.25', 14, 34, 70, 32),
  'rupee-point': at.blue + own(decimals['money-10'], -8, -24, 86) + coin(1, -30, 20, 42) + card('1.5', 20, 22, 56, 40),
  'notes-chart':
    at.blue + grid(0, 0, 28, 3, 3, 3, coats.blue) + coin(1, 28, 28, 22) + coin(10, 0, 28, 22) + coin(10, 0, 2, 22),
  'locker-wheels': safe('lilac') + [-27, 0, 27].map((x, i) => card([4, 7, 2][i], x, 12, 25, 38)).join(''),
  'locker-strips':
    safe('mint') +
    strip(0, -4, 72, 15, 1, 1, coats.go) +
    strip(-10, 13, 52, 15, 1, 1, coats.blue) +
    strip(-20, 30, 32, 15, 1, 1),
  'locker-grid': safe('leaf') + grid(-4, 14, 17, 4, 3, 0, coats.blue) + pic('key', 30, 30, 40),
  'number-row':
    at.garden +
    own(portraits['friend-monkey'], -14, -12, 74) +
    pic('banana', 28, -14, 34) +
    card(2, -33, 30, 32, 38) +
    card(4, 1, 30, 32, 38) +
    card('?', 35, 30, 32, 38, coats.sun),
  'number-triangle':
    at.space +
    stroke('M0 -30L-34 32H34Z', C.sun, 5) +
    card(3, 0, -32, 30, 30) +
    card(6, -32, 32, 30, 30) +
    card(5, 32, 32, 30, 30) +
    disc(0, 8, 14, C.sun, C.sunDark, 3) +
    write(20, 0, 8, 12),
};
