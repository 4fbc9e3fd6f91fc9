// The grounds for multiplying and dividing counters: land in each season, and shelves with food.
import { bust } from '../../../drawing/friends';
import { blend, box, disc, drawing, each, inOneColour, pic, shape } from '../../../drawing/kit';
import { type Lying, lying, tray, worktop } from '../../../drawing/shared/worktops';
import { css } from '../../colours';
import type { FriendName } from '../../widgets/friends/kinds';
import { WORKTOPS } from '../../widgets/look/worktops';
import type { Carried } from './who';

/** The things far behind each bed. */
const FAR = {
  'garden-bed': [
    ['house-with-garden', 60, 100, 84],
    ['deciduous-tree', 280, 98, 78],
    ['deciduous-tree', 690, 100, 80],
    ['tulip', 770, 112, 50],
    ['deciduous-tree', 900, 96, 90],
  ],
  'autumn-bed': [
    ['derelict-house', 70, 98, 90],
    ['headstone', 290, 112, 46],
    ['headstone', 680, 112, 50],
    ['bat', 760, 76, 40],
    ['castle', 890, 94, 96],
  ],
  'winter-bed': [
    ['evergreen-tree', 50, 94, 92],
    ['evergreen-tree', 110, 102, 76],
    ['evergreen-tree', 290, 104, 70],
    ['evergreen-tree', 700, 100, 78],
    ['snow-capped-mountain', 880, 98, 110],
  ],
  'desert-bed': [
    ['cactus', 60, 100, 80],
    ['cactus', 290, 112, 54],
    ['palm-tree', 700, 96, 88],
    ['cactus', 920, 106, 66],
  ],
} satisfies Partial<Record<Carried, readonly Lying[]>>;

const floorOf = (name: keyof typeof FAR) => {
  const { floor, edge } = WORKTOPS[name].tray;
  return blend(css(floor), css(edge), 0.08);
};

/** Draws open land in a colour on which counters are easy to see. The things far behind have a single colour. */
const land = (name: keyof typeof FAR, more = '') => {
  const { top, tray: soil } = WORKTOPS[name];
  const floor = floorOf(name);
  return worktop(
    name,
    'none',
    more,
    inOneColour(lying(...FAR[name]), blend(css(top.top), css(soil.edge), 0.45), blend(css(top.top), '#FFFFFF', 0.5)),
    shape('M0 448V142Q240 118 480 138T960 130V448Z', floor),
    shape('M0 448V420Q260 398 520 414T960 404V448Z', blend(floor, css(soil.edge), 0.18)),
  );
};

export const multiplying = {
  'garden-bed': land('garden-bed'),
  'autumn-bed': land('autumn-bed'),
  'winter-bed': land('winter-bed'),
  'desert-bed': land('desert-bed', disc(800, 96, 34, '#FFF0B8')),
};

export const dividing = {
  'bakery-shelf': worktop('bakery-shelf', 'marble', tray('bakery-shelf', undefined, 34)),
  'pepper-shelf': worktop('pepper-shelf', 'cloth', tray('pepper-shelf', undefined, 34)),
  'ice-parlour': worktop('ice-parlour', 'tiles', tray('ice-parlour', undefined, 34)),
  'popcorn-shelf': worktop(
    'popcorn-shelf',
    'none',
    each(8, i => box(60 + 120 * i, 98, 104, 84, 20, '#A8303A') + box(60 + 120 * i, 70, 84, 12, 6, '#C9444E')),
    tray('popcorn-shelf', undefined, 34),
  ),
};

/** Draws the things far behind in their full colours. */
const inColour = (name: keyof typeof FAR, paint?: Record<string, string>) =>
  FAR[name].map(([thing, x, y, size]) => pic(thing, x - 480, y - 98, size, { paint })).join('');
/** Winter colours for the mountain, whose drawing has a meadow at its foot. */
const WINTER = { '#8c5543': '#6F8DB0', '#7d4533': '#5B7899', '#00d26a': floorOf('winter-bed') };
/** Draws a friend that has come to look on. */
const guest = (name: FriendName, x: number) =>
  `<g transform="translate(${x} 2) scale(0.9)">${bust(name, 'laughs')}</g>`;
/**
 * What appears behind the task after a right answer: the land in colour, cats in the bakery, or a fire engine for those who
 * spit fire.
 */
const SIGHTS: Record<Carried, string> = {
  'garden-bed': inColour('garden-bed'),
  'autumn-bed':
    lying(['full-moon', 330, 0, 84], ['bat', 230, 8, 60], ['bat', -400, 6, 66], ['bat', 424, 14, 44]) +
    each(9, i => disc(-450 + 109 * i, ((i * 37) % 70) - 34, 2.5 + (i % 2), '#FFF3C4')),
  'winter-bed':
    inColour('winter-bed', WINTER) +
    shape('M300 46Q350 18 400 18T480 38V46Z', floorOf('winter-bed')) +
    lying(['snowflake', 306, -10, 52]),
  'desert-bed': disc(320, -4, 38, '#FF7A3D') + inColour('desert-bed'),
  'bakery-shelf': guest('cat', -400) + guest('cat', -270) + guest('cat', 270) + guest('cat', 400),
  'pepper-shelf':
    lying(['fire-engine', -390, 4, 90], ['fire-extinguisher', 260, 4, 78]) + guest('woman', -270) + guest('man', 350),
  'ice-parlour': lying(
    ['snowman', -390, 0, 86],
    ['snowflake', -270, 0, 50],
    ['snowflake', 270, 0, 50],
    ['snowman', 390, 0, 86],
  ),
  'popcorn-shelf':
    box(0, 0, 956, 90, 8, '#FFF3D0', '#2B1630', 5) +
    box(0, 34, 944, 14, 0, '#E3B45E') +
    lying(
      ['palm-tree', -440, -4, 72],
      ['automobile', -350, 8, 66],
      ['motorcycle', -250, 10, 58],
      ['volcano', 424, -2, 80],
    ) +
    guest('dragon', 240) +
    guest('dinosaur', 330),
};
export const sights = Object.fromEntries(
  Object.entries(SIGHTS).map(([place, svg]) => [`sight-${place}`, drawing(960, 92, svg)]),
) as Record<`sight-${Carried}`, ReturnType<typeof drawing>>;
