// The pictures of the menus: classes, domains, concepts, the looks of a game's icon, and every game's tile.
import { clock, coats, coin, counter, cube, fraction, pie, polygon, write } from '../../drawing/figures';
import { box, button, C, type Drawing, disc, drawing, goldfish, pic, pictures, star, stroke } from '../../drawing/kit';
import { ground, meadow } from '../../drawing/shared/grounds';
import { wayAt } from '../../src/menus/way';
import { CLASS_COLOURS, css } from '../../src/widgets/colours';
import { tiles } from './tiles';

/** Each class has its own animal to know it by. */
const classes = [
  [1, 'front-facing-baby-chick'],
  [2, 'rabbit-face'],
  [3, 'frog'],
  [4, 'panda'],
  [5, 'tiger-face'],
  [6, 'fox'],
  [7, 'owl'],
  [8, 'lion'],
] as const;
type Class = (typeof classes)[number][0];

/** The animal looks over a cloud, which has room for the class's number and name round (0, 44). */
const classCloud = (friend: string, color: string) =>
  `${pic(friend, 0, -78, 96)}<path transform="translate(0 36) scale(1.04 1.12)" d="M-52 66a38 38 0 0 1-22-70a42 42 0 0 1 42-46a52 52 0 0 1 76 8a44 44 0 0 1 34 44a36 36 0 0 1-18 64z" fill="#fff" stroke="${color}" stroke-width="5" stroke-linejoin="round"/>`;
const clouds = Object.fromEntries(
  classes.map(([number, friend]) => [
    `class-${number}`,
    drawing(200, 252, classCloud(friend, css(CLASS_COLOURS[number - 1])), [`gradeCloud/${number - 1}`]),
  ]),
) as Record<`class-${Class}`, Drawing>;

/** A tree whose crown carries the domain's name in white round (0, -40); the sign at its foot tells it without words. */
function tree(crown: string, light: string, sign: string, also: string[] = []) {
  const leaves = [
    [-52, -32, 44],
    [52, -32, 44],
    [0, -74, 54],
    [-34, -60, 40],
    [36, -62, 40],
  ];
  return drawing(
    200,
    270,
    `<path d="M-15 0H15L18 110H-18Z" fill="${C.woodDark}"/>` +
      leaves.map(([x, y, r]) => disc(x, y, r, crown)).join('') +
      box(0, -20, 176, 72, 36, crown) +
      disc(-40, -87, 12, light) +
      disc(-12, -106, 10, light) +
      disc(54, -76, 8, light) +
      disc(0, 82, 48, '#fff', crown, 5) +
      `<g transform="translate(0 82)">${sign}</g>`,
    also,
  );
}

const signs = {
  numbers: write('123', 0, 0, 30, C.plusDark),
  measurement: pic('straight-ruler', 0, 0, 58),
  shapes: polygon('-4,-28 16,4 -24,4', coats.sun, 3) + disc(16, 10, 14, C.go, C.goDark, 3),
  data: box(-16, 10, 12, 24, 2, C.plus) + box(0, 2, 12, 40, 2, C.sun) + box(16, 7, 12, 30, 2, C.go),
  operations:
    write('+', -14, -14, 24, C.plusDark) +
    write('-', 14, -14, 24, C.goDark) +
    write('×', -14, 14, 24, C.bar) +
    write('÷', 14, 14, 24, C.sunInk),
  algebra: write('x²', 0, 2, 34, C.plusDark),
  geometry: pic('triangular-ruler', 0, 0, 58),
};

/** A board for the icons of a domain's concepts, with a strip for its name. */
const board = (color: string, dark: string, also: string) =>
  drawing(
    300,
    440,
    box(0, 0, 300, 440, 28, C.paper, dark, 5) +
      `<path d="M-147.500-160V-192A25.500 25.500 0 0 1-122-217.500H122A25.500 25.500 0 0 1 147.500-192V-160Z" fill="${color}"/>`,
    [also],
  );

/** The icon of a concept, on its board and on the bar of its games. */
const concept = (svg: string, rim: string, ...also: string[]) =>
  drawing(92, 92, `${disc(0, 0, 46, C.paper, rim, 4)}<g transform="scale(.72)">${svg}</g>`, also);

const concepts = {
  'concept-numbers': concept(
    write('123', 0, 0, 36, C.plusDark),
    C.plus,
    'numberSense1',
    'numberSense6',
    'numberSense7',
  ),
  'concept-sequence': concept(
    pic('caterpillar-part', -30, 8, 36) + pic('caterpillar-part', -4, 12, 36) + pic('caterpillar-head', 26, -2, 48),
    C.plus,
    'numberSense2',
  ),
  'concept-comparison': concept(pic('crocodile-mouth', 0, 0, 84), C.plus, 'numberSense3'),
  'concept-placevalue': concept(coin(10, -14, -10, 56) + coin(1, 24, 22, 40), C.plus, 'numberSense4'),
  'concept-fraction': concept(pie(0, 0, 40, 4, 3), C.plus, 'numberSense5'),
  'concept-addition': concept(write('+', 0, 0, 72, C.goDark), C.go, 'numberOpertaion1', 'additionMc'),
  'concept-subtraction': concept(write('-', 0, 0, 72, C.goDark), C.go, 'numberOpertaion2', 'subtractionMc'),
  'concept-multiplication': concept(write('×', 0, 0, 72, C.goDark), C.go, 'numberOpertaion3', 'multiplicationMc'),
  'concept-division': concept(write('÷', 0, 0, 72, C.goDark), C.go, 'numberOpertaion4', 'divisionMc'),
  'concept-length': concept(pic('straight-ruler', 0, 0, 78), C.sunDark, 'measurement1'),
  'concept-weight': concept(pic('balance', 0, 0, 84), C.sunDark, 'measurement2'),
  'concept-time': concept(clock(0, 0, 40, 10, 10), C.sunDark, 'measurement3'),
  'concept-volume': concept(pic('jug', 0, 0, 78), C.sunDark, 'measurement4'),
};

/** The signs of the topics of grades 6 to 8. */
const topics = {
  mcIconNumber: concept(write('123', 0, 0, 36, C.plusDark), C.bar),
  mcIconInteger: concept(counter('+', -18, 0, 22) + counter('-', 24, 0, 22), C.bar),
  mcIconFraction: concept(fraction(3, 4, 0, 0, 62), C.bar),
  mcIconDecimal: concept(write('0.5', 0, 0, 42, C.goDark), C.bar),
  mcIconRatioProportion: concept(write('1:2', 0, 0, 46, C.sunInk), C.bar),
  mcIconAlgebra: concept(write('x²', 0, 2, 56, C.plusDark), C.bar),
  mcIconShapes: concept(polygon('0,-34 36,28 -36,28'), C.bar),
  mcIconMensuration: concept(cube(0, 0, 62), C.bar),
};

/** A game's icon on the way: a disc for its picture, and a badge that says what a tap does. */
const looks = {
  'spot-play': drawing(202, 202, disc(0, 0, 101, '#ffffff88') + disc(0, 0, 88, C.paper, C.bar, 7)),
  'spot-replay': drawing(148, 148, disc(0, 0, 74, C.sunPale, C.sunDark, 7)),
  'spot-done': drawing(148, 148, disc(0, 0, 74, C.goPale, C.go, 7)),
  'spot-locked': drawing(148, 148, disc(0, 0, 74, C.locked, C.lockedDark, 7)),
  'badge-play': drawing(76, 76, button('play', 0, 0, 38, 'go')),
  /** Leaves room for the price between the arrow and the coin. */
  'badge-replay': drawing(
    140,
    60,
    box(16, 0, 108, 42, 21, C.barDark) + pic('coin-1', 48, 0, 28) + button('again', -40, 0, 30, 'sun'),
  ),
  'badge-done': drawing(56, 56, button('tick', 0, 0, 28, 'go')),
  'badge-locked': drawing(56, 56, button('lock', 0, 0, 28, 'locked')),
};

/** Asks for the demonstration videos of a domain. */
const film = drawing(
  64,
  64,
  disc(0, 0, 32, C.paper, C.bar, 4) + pic('clapper-board', 0, -7, 32) + stroke('M0 8V22M-7 16L0 23L7 16', C.bar, 5),
);

/** The children's own pictures, for those who are named after one. */
const avatars = {
  'avatar-fish': drawing(92, 92, pic('fish', 0, 0, 92, { paint: goldfish })),
  'avatar-butterfly': drawing(92, 92, pic('butterfly', 0, 0, 92)),
  'avatar-flower': drawing(92, 92, pic('blossom', 0, 0, 92)),
  'avatar-parrot': drawing(92, 92, pic('parrot', 0, 0, 92)),
  'avatar-sun': drawing(92, 92, pic('sun', 0, 0, 92)),
  'avatar-tree': drawing(92, 92, pic('mango-tree', 0, 0, 92)),
};

const modeCard = (color: string, dark: string, pale: string, svg: string) =>
  drawing(
    340,
    320,
    box(0, 0, 340, 320, 36, pale, color, 7) +
      `<path d="M-163 76H163V124A32 32 0 0 1 131 156H-131A32 32 0 0 1-163 124Z" fill="${dark}"/>` +
      svg,
  );

const winding = Array.from(
  { length: 52 },
  (_, i) => `${i ? 'L' : 'M'}${i * 20 - 30} ${wayAt(i * 20 - 30).toFixed(1)}`,
).join('');
const way =
  meadow(170) +
  pic('mango-tree', 300, 178, 84) +
  pic('mango-tree', 66, 186, 70) +
  pic('mango-tree', 880, 176, 76) +
  stroke(winding, C.sand, 40) +
  stroke(winding, '#fff', 5, 'stroke-dasharray="1 22"') +
  pic('tulip', 236, 486, 42) +
  pic('sunflower', 470, 492, 56) +
  pic('tulip', 720, 500, 42) +
  pic('sunflower', 60, 500, 50);

export const menus = pictures({
  ...clouds,

  'tree-numbers': tree('#D9488A', '#F08DB8', signs.numbers, ['MicroConceptTree/0']),
  'tree-measurement': tree('#E0821E', '#F6B25E', signs.measurement, ['MicroConceptTree/1']),
  'tree-shapes': tree('#3C9A42', '#63C05B', signs.shapes, ['MicroConceptTree/2']),
  'tree-operations': tree('#2F7FC0', '#6FB6F2', signs.operations, ['MicroConceptTree/3']),
  'tree-data': tree('#8B4FBF', '#B588DD', signs.data, ['MicroConceptTree/4']),
  'tree-algebra': tree('#3C9A42', '#63C05B', signs.algebra),
  'tree-geometry': tree('#2F7FC0', '#6FB6F2', signs.geometry),

  'board-numbers': board(C.plus, C.plusDark, 'numberSenseBoard'),
  'board-operations': board(C.go, C.goDark, 'numberOperationBoard'),
  'board-measurement': board('#F59A3C', '#BF5B00', 'measurementBoard'),
  ...concepts,
  ...topics,
  ...looks,
  ...avatars,
  film,
  way: ground(way),

  'mode-practice': modeCard(C.go, C.goDark, C.goPale, pic('rabbit-face', -58, -40, 130) + pic('pencil', 72, -34, 120)),
  'mode-challenge': modeCard(
    C.sunDark,
    '#BF5B00',
    C.sunPale,
    pic('trophy', 0, -30, 150) + star(-108, -76, 64, 'won') + star(108, -76, 64, 'won'),
  ),

  ...tiles,
});
