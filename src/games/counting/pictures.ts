// The pictures of the counting and sequence games.
import { pictures as all, box, button, C, cloud, type Drawing, disc, drawing, pic, stroke } from '../../../content/kit';
import { fade, ground, hills } from '../../../content/shared/grounds';

/** The caterpillars' coats: skin, shade, lines, and the light middle that carries a number. */
const coats = {
  green: ['#3FD07F', '#22B565', '#0B7A42', '#E6FBEA'],
  pink: ['#FF8CBD', '#F1659F', '#A92563', '#FFEAF3'],
  blue: ['#5CBDF8', '#2C9CE4', '#11598F', '#E3F4FF'],
  orange: ['#FFB04D', '#F78F24', '#9A4B08', '#FFF1DC'],
  violet: ['#BC97F5', '#9D6DE6', '#56309E', '#F3EBFF'],
} as const;
type Coat = keyof typeof coats;

const eye = (x: number) => disc(x, -2, 7.5, '#1C1C1C') + disc(x + 2.4, -4.6, 2.4, '#fff');
const faces = {
  neutral: (ink: string) => eye(-17) + eye(17) + stroke('M-9 20Q0 25 9 20', ink, 5),
  happy: (ink: string) =>
    stroke('M-26 0Q-17-13-8 0M8 0Q17-13 26 0', '#1C1C1C', 6) +
    `<path d="M-17 13H17Q15 34 0 34T-17 13Z" fill="${ink}"/><path d="M-9 29Q0 20 9 29Q5 34 0 34T-9 29Z" fill="#FF8687"/>`,
  sad: (ink: string) =>
    eye(-17) + eye(17) + stroke('M-9 26Q0 18 9 26', ink, 5) + stroke('M-28-17L-14-21M28-17L14-21', ink, 4.5),
};

const head = (coat: Coat, face: keyof typeof faces) => {
  const [skin, shade, ink] = coats[coat];
  return drawing(
    124,
    136,
    `<g transform="translate(0 12)">${stroke('M-15-36Q-20-58-34-62M15-36Q20-58 34-62', ink, 6)}${disc(-36, -64, 8, C.sun)}${disc(36, -64, 8, C.sun)}` +
      disc(0, 0, 54, shade) +
      disc(0, -3, 50, skin) +
      `${disc(-34, 14, 8, '#FF8687BB')}${disc(34, 14, 8, '#FF8687BB')}${faces[face](ink)}</g>`,
  );
};

/** A part of the body has feet; loose, it is a bead with the rim of all that can be touched; missing, a pale place. */
const part = (coat: Coat) => {
  const [skin, shade, ink, light] = coats[coat];
  const feet = stroke('M-17 44V53M17 44V53', ink, 8);
  return {
    body: drawing(112, 116, feet + disc(0, -2, 52, shade) + disc(0, -5, 49, skin) + disc(0, -4, 39, light)),
    bead: drawing(112, 112, disc(0, 0, 54, light, ink, 6) + disc(0, 0, 49, 'none', skin, 6)),
    gap: drawing(
      112,
      116,
      feet +
        `<circle cx="0" cy="-2" r="49" fill="#FFFFFFCC" stroke="${shade}" stroke-width="5" stroke-dasharray="15.200 10.450" stroke-linecap="round"/>`,
    ),
  };
};

type Caterpillar<C extends Coat> = `${C}-${keyof typeof faces | keyof ReturnType<typeof part>}`;
const caterpillar = <C extends Coat>(coat: C) =>
  Object.fromEntries([
    ...(['neutral', 'happy', 'sad'] as const).map(face => [`${coat}-${face}`, head(coat, face)]),
    ...Object.entries(part(coat)).map(([name, picture]) => [`${coat}-${name}`, picture]),
  ]) as Record<Caterpillar<C>, Drawing>;

/** Where the caterpillars creep: a grassy bank with flowers, by day and in the evening. */
const bank = (sky: string, far: string, near: string) =>
  sky +
  `<path d="M0 238Q240 222 480 240T960 236V540H0Z" fill="${far}"/><path d="M0 350Q300 318 620 346T960 340V540H0Z" fill="${near}"/>` +
  [
    [56, 318, 40],
    [210, 508, 38],
    [420, 514, 34],
    [640, 506, 38],
    [730, 310, 32],
    [912, 326, 42],
  ]
    .map(([x, y, size], i) => pic(i % 2 ? 'tulip' : 'sunflower', x, y, size))
    .join('');
const garden = bank(fade(C.skyTop, C.skyLow) + cloud(110, 96, 90) + cloud(560, 90, 110), C.hill, C.meadow);
const evening = bank(
  fade('#FFB890', '#FFF3DA', 960, 300) + disc(620, 150, 46, '#FFE08A') + cloud(180, 100, 110, '#fff', 0.6),
  '#B5D36B',
  '#98C35A',
);

/** A street before the hills: grass, pavement and road. */
const street =
  fade(C.skyTop, C.skyLow) +
  cloud(150, 96, 100) +
  cloud(820, 110, 120) +
  hills(230) +
  box(480, 330, 960, 60, 0, '#E9E2D3') +
  box(480, 362, 960, 8, 0, '#CFC5B0') +
  box(480, 453, 960, 174, 0, '#8795A8') +
  [80, 240, 400, 560, 720, 880].map(x => box(x, 510, 90, 10, 5, '#F4F7FB')).join('');

/** A house whose plate bears a number, written by the game. */
const pane = (x: number, glass: string, frame: string) => box(x, 56, 34, 40, 5, glass, frame, 4);
const house = drawing(
  168,
  232,
  box(0, 34, 140, 156, 6, '#FFF4DF') +
    `<path d="M-82-42L0-112L82-42Z" fill="#F4575B" stroke="#F4575B" stroke-width="6" stroke-linejoin="round"/>` +
    box(0, -42, 168, 12, 6, '#C23A3E') +
    box(0, -4, 120, 60, 12, '#fff', '#C9B48A', 4) +
    pane(-48, '#A9D4EE', '#7FA9C6') +
    pane(48, '#A9D4EE', '#7FA9C6') +
    box(0, 74, 46, 78, 8, C.woodDark) +
    disc(13, 76, 4, C.sun),
);
const houseLight = drawing(
  168,
  232,
  disc(-48, 56, 36, '#FFE37A77') +
    disc(48, 56, 36, '#FFE37A77') +
    box(0, -4, 120, 60, 12, '#FFF0A8', C.sunDark, 5) +
    pane(-48, '#FFE37A', C.sunDark) +
    pane(48, '#FFE37A', C.sunDark),
);

const parcel = drawing(
  112,
  112,
  box(0, 6, 108, 96, 12, C.wood, C.woodDark) +
    `<path d="M0-42C-12-62-38-54-28-41Q-20-34 0-40Q20-34 28-41C38-54 12-62 0-42Z" fill="#F4575B" stroke="#C23A3E" stroke-width="3" stroke-linejoin="round"/>` +
    box(0, 2, 88, 58, 10, '#fff'),
);

/** The pen of a numeral, looking to the right, and where its way ends. */
const arrow = drawing(76, 76, disc(0, 0, 37, C.sun, C.sunDark) + stroke('M-17 0H15M3-13L16 0L3 13', C.sunInk, 8));
const goal = drawing(44, 44, disc(0, 0, 21, '#fff', C.go, 5) + disc(0, 0, 9, C.go));

/** The crown is wide enough for nine mangoes. */
const mangoTree = drawing(
  410,
  410,
  `<path d="M-26 22h56l-6 176q-22 10-44 0z" fill="${C.woodDark}"/>` +
    disc(-118, -38, 84, C.leaf) +
    disc(114, -38, 84, C.leaf) +
    disc(0, -92, 108, C.leaf) +
    box(0, 8, 288, 112, 56, C.leaf) +
    disc(-42, -104, 66, C.leafLight) +
    disc(-134, -54, 48, C.leafLight) +
    disc(80, -62, 52, C.leafLight),
);

/** A fish looks to the left; its mouth is opened by the game. */
const fish = (body: string, fins: string, light: string) =>
  drawing(
    200,
    130,
    `<path d="M52 0L98-44Q86 0 98 44Z" fill="${fins}"/><path d="M-30-44Q14-84 44-34Z" fill="${fins}"/><path d="M-6 46Q14 72 34 36Z" fill="${fins}"/>` +
      `<ellipse cx="-16" cy="0" rx="80" ry="50" fill="${body}"/><path d="M-84 22Q-30 40 46 24Q16 50-18 50Q-62 50-84 22Z" fill="${light}"/>` +
      stroke('M-12-20Q4 2-12 24', fins, 6) +
      `<path d="M6-2Q34-18 44 4Q24 16 6-2Z" fill="${fins}"/>` +
      disc(-50, -14, 17, '#fff') +
      disc(-54, -13, 9.5, '#1C1C1C') +
      disc(-57, -17, 3, '#fff'),
  );

/** The basket stands before its mangoes, its handle behind them. */
const basket = (hidden: readonly string[]) =>
  drawing(300, 300, pic('basket', 0, 0, 300, { paint: Object.fromEntries(hidden.map(color => [color, 'none'])) }));

/** The white look of a tick that is one of several. */
const choose = drawing(92, 92, button('tick', 0, 0, 46, 'paper'));

/** What is written comes alive: eyes and a mouth for a numeral. */
const bigEye = (x: number) =>
  disc(x, -8, 15, '#fff', C.ink, 2) + disc(x + 2, -6, 8, '#1C1C1C') + disc(x + 5, -9, 2.6, '#fff');
const eyes = drawing(66, 56, bigEye(-16) + bigEye(16) + stroke('M-9 15Q0 24 9 15', '#fff', 5));

/** An open door, seen from the street, with light behind it. */
const doorway = drawing(
  60,
  78,
  `${box(0, 0, 46, 78, 8, '#FFE37A')}<path d="M-23-35L-9-29V37L-23 39Z" fill="${C.woodDark}"/>`,
);

export const pictures = all({
  mango: drawing(56, 56, pic('mango', 0, 0, 56)),
  basket: basket(['#e19747']),
  'basket-back': basket(['#f3ad61', '#d3883e']),
  'mango-tree': mangoTree,
  elephant: drawing(330, 330, pic('elephant', 0, 0, 330)),

  choose,
  child: drawing(64, 64, pic('child', 0, 0, 64, { halo: true })),
  butterfly: drawing(64, 64, pic('butterfly', 0, 0, 64, { halo: true })),
  puppy: drawing(64, 64, pic('dog-face', 0, 0, 64, { halo: true })),
  crab: drawing(110, 110, pic('crab', 0, 0, 110)),
  eyes,

  // Things to count.
  'ice-cream': drawing(72, 72, pic('soft-ice-cream', 0, 0, 72)),
  flower: drawing(72, 72, pic('tulip', 0, 0, 72)),
  ball: drawing(72, 72, pic('soccer-ball', 0, 0, 72)),
  fish: fish('#FF8A2B', '#D3541D', '#FFC08A'),
  'fish-pink': fish('#FF7EB6', '#C93A80', '#FFB9D8'),
  'fish-yellow': fish('#FFD84A', '#D9971A', '#FFEFA6'),

  ...caterpillar('green'),
  ...caterpillar('pink'),
  ...caterpillar('blue'),
  ...caterpillar('orange'),
  ...caterpillar('violet'),
  sunflower: drawing(110, 110, pic('sunflower', 0, 0, 110)),
  'small-to-big': drawing(
    760,
    92,
    pic('mouse', -352, 18, 52) +
      `<path d="M-312 26L270-22V40L-312 34Z" fill="#FFFFFF99"/>` +
      pic('elephant', 330, 0, 92),
  ),
  garden: ground(garden),
  evening: ground(evening),

  street: ground(street),
  house,
  'house-light': houseLight,
  doorway,
  parcel,

  arrow,
  goal,
});
