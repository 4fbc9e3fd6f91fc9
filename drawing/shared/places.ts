// The grounds of the games. Most have the same table in front, on which things stand and the number pad lies.
import { SCREEN } from '../../src/widgets/stage/screen';
import { eyes } from '../friends/parts';
import { box, C, cloud, type Drawing, disc, drawing, pic, shape, stroke } from '../kit';
import { fade, ground, hills, rect, ripple } from './grounds';
import { alive, land, ROOMS, type RoomPlan, room } from './rooms';

/** The y at which the front of the table begins, and the number pad. */
const FRONT = 456;
/** Draws the tray at the front of the table, around its middle. */
export const tray = (x: number, y: number) => box(x, y, 960, 84, 0, C.birchDark) + box(x, y, 940, 66, 16, C.birch);
export const table =
  rect(0, SCREEN.table, 960, 22, C.wood) + rect(0, FRONT - 5, 960, 5, C.woodDark) + tray(480, FRONT + 42);

const sky = fade(C.skyTop, C.skyLow);

const burrow =
  sky +
  cloud(110, 104, 90) +
  cloud(690, 96, 110) +
  hills(300) +
  shape('M716 414Q790 370 800 320Q820 240 890 240Q940 240 960 270V424Q850 380 716 414Z', C.leafLight) +
  `<ellipse cx="880" cy="346" rx="66" ry="60" fill="#6B4227"/>` +
  pic('blossom', 820, 266, 26) +
  pic('mushroom', 34, 322, 44) +
  pic('blossom', 36, 506, 34) +
  pic('blossom', 690, 506, 30);

const observatory =
  rect(0, 0, 960, SCREEN.table, '#E3E9F7') +
  shape('M0 434V320Q60 40 480 40T960 320V434Z', '#EDF1FA') +
  shape('M784 434Q800 190 700 62Q960 90 960 330V434Z', '#34478C') +
  disc(884, 190, 24, '#FFF0B8') +
  disc(820, 170, 3, '#fff') +
  disc(930, 260, 4, '#fff') +
  disc(826, 262, 3, '#fff') +
  disc(900, 330, 3, '#fff') +
  pic('telescope', 84, 350.4, 190) +
  pic('ringed-planet', 70, 120, 84);

const classroom =
  room({ paint: 'butter' }) +
  rect(170, 66, 620, 330, C.wood, 'rx="14"') +
  rect(182, 78, 596, 306, '#3F8A69', 'rx="4"') +
  rect(400, 388, 160, 10, C.woodDark, 'rx="5"') +
  rect(430, 382, 34, 7, '#fff', 'rx="3"') +
  rect(472, 382, 22, 7, C.sun, 'rx="3"');

const leaf = (x: number, y: number, turn: number, color: string) =>
  `<path transform="translate(${x} ${y}) rotate(${turn})" d="M0 0Q70-60 170 0Q70 60 0 0Z" fill="${color}"/>`;

const jungle =
  fade('#CDF3B9', '#A9E08F') +
  shape('M0 430Q260 390 520 430T960 420V540H0Z', '#93D277') +
  leaf(-40, 70, 24, C.leaf) +
  leaf(-50, 170, 4, C.leafLight) +
  leaf(-40, 300, -24, C.leaf) +
  leaf(-30, 560, -40, C.leafLight) +
  leaf(1000, 60, 165, C.leaf) +
  leaf(1010, 330, 190, C.leafLight) +
  leaf(990, 560, 220, C.leaf) +
  stroke('M960 92Q880 120 790 92', C.leaf, 9) +
  pic('hibiscus', 40, 502, 54);

const sea = sky + rect(0, 295, 960, 245, C.water) + rect(0, 295, 960, 8, C.waterLight) + ripple(600, 440, 30);

const river =
  sea +
  ripple(420, 360, 34) +
  cloud(520, 100, 110) +
  cloud(800, 130, 80) +
  pic('deciduous-tree', 44, 188, 200) +
  shape('M0 280H130Q150 300 120 350T60 540H0Z', C.wood) +
  shape('M0 266H126Q148 266 140 284T0 298Z', C.leafLight);

const behindTable = (place: string) => ground(place + table);
const bare = ({ paint, low, back }: RoomPlan) => behindTable(room({ paint, low, back }));

export const places = {
  ...(Object.fromEntries(Object.entries(ROOMS).map(([name, look]) => [name, behindTable(room(look, true))])) as Record<
    keyof typeof ROOMS,
    Drawing
  >),
  // The same with a bare wall, for games that are as high as the screen.
  'workshop-wall': bare(ROOMS.workshop),
  'bakery-wall': bare(ROOMS.bakery),
  'kitchen-wall': bare(ROOMS.kitchen),
  'greenhouse-wall': bare(ROOMS.greenhouse),
  'laboratory-wall': bare(ROOMS.laboratory),
  'station-wall': bare(ROOMS.station),
  'office-wall': bare(ROOMS.office),
  'tailor-wall': bare(ROOMS.tailor),
  'post-wall': bare(ROOMS.post),
  farm: behindTable(land.farm),
  'orchard-rows': behindTable(land['orchard-rows']),
  harbour: behindTable(land.harbour),
  'harbour-sea': behindTable(land['harbour-sea']),
  shops: behindTable(land.shops),
  observatory: behindTable(observatory),
  classroom: behindTable(classroom),
  // Without the table, for games that are as high as the screen.
  burrow: ground(burrow),
  jungle: ground(jungle),
  river: ground(river),
  'open-water': ground(sea + cloud(560, 84, 80)),
  playground: ground(land.playground),
};

const bubble = drawing(30, 30, disc(0, 0, 13, '#BFE9FF') + disc(-4, -4, 4, '#fff'));
/**
 * The small thing that moves on each ground, put in motion by src/widgets/stage/life.ts. What swings does so round its middle.
 */
export const life = {
  ...(Object.fromEntries(Object.entries(ROOMS).map(([name, look]) => [`${name}-life`, alive(look)])) as Record<
    `${keyof typeof ROOMS}-life`,
    Drawing
  >),
  'harbour-life': drawing(
    80,
    80,
    shape('M-34 10H34L22 34H-22Z', '#E0655F') +
      shape('M-2 4V-36L-28 4ZM4 4V-28L24 4Z', '#fff') +
      stroke('M1 10V-36', C.woodDark, 4),
  ),
  'farm-life': drawing(70, 70, pic('dove', 0, 0, 66)),
  'orchard-rows-life': drawing(60, 60, pic('butterfly', 0, 0, 56)),
  'burrow-life': drawing(90, 90, pic('rabbit-face', 0, 0, 88)),
  'shops-life': drawing(70, 70, pic('small-airplane', 0, 0, 66, { flip: true })),
  'observatory-life': drawing(76, 76, pic('flying-saucer', 0, 0, 72)),
  'classroom-life': drawing(80, 60, shape('M-36-4L36-24L-2 24L-8 6Z', '#fff') + shape('M-8 6L36-24L-2 24Z', '#DCE6F2')),
  'jungle-life': drawing(110, 200, pic('sloth', 0, 44, 108)),
  'river-life': drawing(
    80,
    60,
    shape('M-36 0H36L20 24H-20ZM0-26L18 0H-18Z', '#fff') + stroke('M-18 0L0-26L18 0', C.line, 3),
  ),
  'playground-life': drawing(80, 90, pic('balloon', 0, 0, 84)),
  'meadow-life': drawing(90, 60, cloud(0, 6, 84)),
  'sea-life': bubble,
  'night-life': drawing(64, 64, pic('bat', 0, 0, 60)),
  'market-life': drawing(52, 52, pic('bird', 0, 0, 50)),
  'pond-life': drawing(76, 40, disc(-18, 2, 17, '#3FC46C') + disc(18, 2, 17, '#3FC46C') + eyes(0, 0, 18, 11)),
};
