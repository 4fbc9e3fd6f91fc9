// The grounds for adding and subtracting counters: one for each way in which the signs of the two numbers can meet.
import { box, C, cloud, disc, drawing, each, pic, shape, stroke } from '../../../drawing/kit';
import { lying, turned, worktop } from '../../../drawing/shared/worktops';

/** Draws a cable with a clip at its end. */
const cable = (d: string, x: number, color: string, dark: string) =>
  stroke(d, color, 8) + shape(`M${x - 11} 128h22l-4 38h-14z`, dark);

/** Draws a light bulb that lies on its side, with rays if it is lit. */
const bulb = (glass: string, wire: string, light = '') =>
  drawing(
    130,
    120,
    `${light}<g transform="rotate(58)">${box(0, 40, 30, 26, 6, '#7F90A6')}${stroke('M-14 36h28M-13 45h26', '#5B6D85', 4)}` +
      shape('M-15 28Q-15 16 -25 6A33 33 0 1 1 25 6Q15 16 15 28Z', glass) +
      `${stroke('M-8 26V2L0 -8L8 2V26', wire, 4)}</g>`,
  );
const rays = each(9, i => turned(0, 0, 40 * i + 12, box(0, -49, 8, 12, 4, C.sun)));

const chest = (open: boolean) =>
  drawing(
    96,
    84,
    (open
      ? shape('M-36 -6L-30 -34Q0 -44 30 -34L36 -6Z', '#7A4B2E') +
        [-20, -6, 8, 22].map((x, i) => disc(x, -8 - 5 * (i % 2), 11, C.sun, C.sunDark, 3)).join('') +
        pic('gem-stone', 2, -22, 26)
      : shape('M-36 0V-10Q-34 -28 -20 -28H20Q34 -28 36 -10V0Z', C.woodDark)) +
      box(0, 15, 72, 34, 5, C.woodDark) +
      box(0, 3, 76, 8, 3, '#7A4B2E') +
      box(0, 8, 14, 18, 4, C.sun),
  );

/** The finish line on the road, behind the car. */
const chequers =
  box(480, 372, 960, 36, 0, '#fff') + each(54, i => box(9 + 18 * i, 363 + 18 * (i % 2), 18, 18, 0, '#1C1C1C'));

export const adding = {
  'laboratory-shelf': worktop(
    'laboratory-shelf',
    'tiles',
    // The eel's tank.
    box(480, 292, 948, 306, 26, '#CDEFFA', '#5B9CC4', 6),
    cable('M770 130Q706 60 684 96T654 136', 654, '#46566B', '#2B3746'),
  ),
  lamp: bulb('#E8F3FA', '#93A6BA'),
  'lamp-lit': bulb('#FFE27A', '#E39A12', rays),

  'balloon-shelf': worktop(
    'balloon-shelf',
    'none',
    cloud(720, 92, 90),
    cloud(890, 130, 70),
    cloud(60, 210, 110),
    cloud(900, 330, 120),
    shape('M0 448V400L120 350L230 410L360 366L470 424L620 372L760 420L870 356L960 396V448Z', '#7C93B8'),
    shape('M120 350L84 365L112 372L128 366L150 372L158 371ZM870 356L834 374L862 380L880 373L900 382L916 376Z', '#fff'),
    shape('M0 448V430Q240 404 480 430T960 424V448Z', C.hill),
  ),
  /** The window that shows a sum as a height. Zero is the water line. */
  height: drawing(
    240,
    84,
    `<clipPath id="window"><rect x="-117" y="-39" width="234" height="78" rx="16"/></clipPath><g clip-path="url(#window)">${
      box(0, -20, 240, 40, 0, C.skyTop) +
      cloud(-76, -24, 40) +
      cloud(78, -20, 34) +
      box(0, 20, 240, 40, 0, C.waterDark) +
      stroke('M-132 2q11 -8 22 0t22 0t22 0t22 0t22 0t22 0t22 0t22 0t22 0t22 0t22 0t22 0', '#fff', 4)
    }</g>${box(0, 0, 240, 84, 18, 'none', '#fff', 5)}`,
  ),

  'submarine-shelf': worktop(
    'submarine-shelf',
    'none',
    stroke('M24 440q-18-24 0-48t0-48t0-48M60 440q14-20 0-40t0-40', '#3DAA5B', 10),
    stroke('M706 140q-16-16 0-30t0-30', C.leafLight, 9),
    // The chest stands on a rock.
    shape('M770 448Q794 400 790 220Q788 140 870 137H960V448Z', '#C9A86C'),
    shape('M0 448V430Q240 410 480 428T960 420V448Z', C.sand),
    ...[
      [664, 70, 6],
      [680, 96, 4],
      [820, 70, 8],
      [20, 170, 8],
      [34, 200, 5],
    ].map(([x, y, r]) => disc(x, y, r, '#FFFFFF55')),
  ),
  'chest-closed': chest(false),
  'chest-open': chest(true),
};

export const taking = {
  'workshop-shelf': worktop('workshop-shelf', 'boards', lying(['wrench', 770, 98, 92, -24])),

  'ice-shelf': worktop('ice-shelf', 'ice', shape('M0 448V420Q160 396 320 416T660 412T960 404V448Z', '#F1FBFE')),

  'pit-shelf': worktop(
    'pit-shelf',
    'plates',
    pic('chequered-flag', 250, 98, 84) + pic('chequered-flag', 710, 98, 84, { flip: true }),
    chequers,
    box(480, 416, 960, 64, 0, '#46566B'),
    each(9, i => box(50 + 110 * i, 418, 56, 7, 3, '#fff')),
  ),
};
