// Where counters are multiplied and divided: land in each season, and something to eat for everybody.
import { blend, box, disc, drawing, each, inOneColour, pic, shape } from '../../../drawing/kit';
import { type Lying, lying, tray, worktop } from '../../../drawing/shared/worktops';
import { WORKTOPS } from '../../widgets/worktops';
import { CARRIERS } from './who';

/** Who carries the heaps. */
const carriers = Object.fromEntries(
  Object.values(CARRIERS)
    .flat()
    .map(name => [`carrier-${name}`, drawing(150, 150, pic(name, 0, 0, 150))]),
) as Record<`carrier-${(typeof CARRIERS)[keyof typeof CARRIERS][number]}`, ReturnType<typeof drawing>>;

const css = (color: number) => `#${color.toString(16).padStart(6, '0')}`;

/** Open land in the colour on which counters show. Far behind stands what belongs there. */
const land = (name: keyof typeof CARRIERS, far: readonly Lying[], more = '') => {
  const { top, tray } = WORKTOPS[name];
  const floor = blend(css(tray.floor), css(tray.edge), 0.08);
  return worktop(
    name,
    'none',
    more,
    inOneColour(lying(...far), blend(css(top.top), css(tray.edge), 0.45), blend(css(top.top), '#FFFFFF', 0.5)),
    shape('M0 448V142Q240 118 480 138T960 130V448Z', floor),
    shape('M0 448V420Q260 398 520 414T960 404V448Z', blend(floor, css(tray.edge), 0.18)),
  );
};

export const multiplying = {
  ...carriers,
  'garden-bed': land('garden-bed', [
    ['house-with-garden', 60, 100, 84],
    ['deciduous-tree', 280, 98, 78],
    ['deciduous-tree', 690, 100, 80],
    ['tulip', 770, 112, 50],
    ['deciduous-tree', 900, 96, 90],
  ]),
  'autumn-bed': land('autumn-bed', [
    ['derelict-house', 70, 98, 90],
    ['headstone', 290, 112, 46],
    ['headstone', 680, 112, 50],
    ['bat', 760, 76, 40],
    ['castle', 890, 94, 96],
  ]),
  'winter-bed': land('winter-bed', [
    ['evergreen-tree', 50, 94, 92],
    ['evergreen-tree', 110, 102, 76],
    ['evergreen-tree', 290, 104, 70],
    ['evergreen-tree', 700, 100, 78],
    ['snow-capped-mountain', 880, 98, 110],
  ]),
  'desert-bed': land(
    'desert-bed',
    [
      ['cactus', 60, 100, 80],
      ['cactus', 290, 112, 54],
      ['palm-tree', 700, 96, 88],
      ['cactus', 920, 106, 66],
    ],
    disc(800, 96, 34, '#FFF0B8'),
  ),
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
