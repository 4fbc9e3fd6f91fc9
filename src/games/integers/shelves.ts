// Where counters are added and taken away: a worktop with its own tray for each way in which the signs of the two numbers can
// meet. The counters are drawn by the games.
import { box, C, cloud, disc, drawing, each, pic, shape, stroke } from '../../../drawing/kit';
import { lying, tray, turned, worktop } from '../../../drawing/shared/worktops';

/** What holds a tray together, at its corners. */
const corners = (color: string, inset: number) =>
  [34, 926].flatMap(x =>
    [166, 414].map(y => disc(x + (x < 480 ? -inset : inset), y + (y < 290 ? -inset : inset), 5, color)),
  );
const latch = (x: number) => box(x, 431, 74, 22, 6, '#B8C4D3', '#5B6D85', 4) + box(x, 431, 26, 7, 3, '#5B6D85');

// Adding: charges light a bulb, what lifts beats what weighs down, and the other way round.

/** A cable with a clip that bites into the tray. */
const cable = (d: string, x: number, color: string, dark: string) =>
  stroke(d, color, 8) + shape(`M${x - 11} 128h22l-4 38h-14z`, dark);

/** A bulb that lies in its socket; lit, it shines. */
const bulb = (glass: string, wire: string, rays = '') =>
  drawing(
    130,
    120,
    `${rays}<g transform="rotate(-58)">${box(0, 40, 30, 26, 6, '#7F90A6')}${stroke('M-14 36h28M-13 45h26', '#5B6D85', 4)}` +
      shape('M-15 28Q-15 16 -25 6A33 33 0 1 1 25 6Q15 16 15 28Z', glass) +
      `${stroke('M-8 26V2L0 -8L8 2V26', wire, 4)}</g>`,
  );
const rays = each(9, i => turned(0, 0, 40 * i + 12, box(0, -56, 8, 18, 4, C.sun)));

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

/** The start and the finish are marked on the floor. */
const chequers =
  box(480, 64, 960, 28, 0, '#fff') + each(69, i => box(7 + 14 * i, 57 + 14 * (i % 2), 14, 14, 0, '#1C1C1C'));

export const adding = {
  'laboratory-shelf': worktop(
    'laboratory-shelf',
    'tiles',
    cable('M214 92Q262 62 282 100T306 136', 306, '#F4575B', '#C23A3E'),
    cable('M770 122Q706 60 684 96T654 136', 654, '#46566B', '#2B3746'),
    tray('laboratory-shelf'),
    ...corners('#BC97F5', 0),
  ),
  lamp: bulb('#E8F3FA', '#93A6BA'),
  'lamp-lit': bulb('#FFE27A', '#E39A12', rays),

  'balloon-shelf': worktop(
    'balloon-shelf',
    'none',
    cloud(250, 84, 74),
    cloud(700, 92, 60),
    shape('M640 146L852 100L960 126V146Z', '#7C93B8'),
    shape('M852 100L800 111L830 118L852 110L872 119L892 110Z', '#fff'),
    shape('M0 146V130Q110 112 250 146Z', C.hill),
    tray('balloon-shelf'),
    ...corners(C.wood, 11),
  ),
  /** Zero is the water line. */
  height: drawing(
    80,
    244,
    `<clipPath id="window"><rect x="-38" y="-120" width="76" height="240" rx="16"/></clipPath><g clip-path="url(#window)">${
      box(0, -60, 76, 120, 0, C.skyTop) +
      cloud(-16, -92, 40) +
      cloud(22, -34, 34) +
      box(0, 60, 76, 120, 0, C.waterDark) +
      stroke('M-44 2q11 -8 22 0t22 0t22 0t22 0', '#fff', 5)
    }</g>${box(0, 0, 80, 244, 18, 'none', '#fff', 5)}`,
  ),

  'submarine-shelf': worktop(
    'submarine-shelf',
    'none',
    stroke('M220 140q-18-18 0-34t0-34M252 140q14-14 0-26t0-26', '#3DAA5B', 9),
    stroke('M716 140q-16-16 0-30t0-30', C.leafLight, 9),
    shape('M760 146Q850 118 960 132V146Z', C.sand),
    ...[
      [180, 76, 7],
      [196, 98, 4],
      [664, 70, 6],
      [940, 78, 8],
    ].map(([x, y, r]) => disc(x, y, r, '#FFFFFF55')),
    pic('tropical-fish', 300, 92, 44),
    tray('submarine-shelf'),
    ...corners('#A86A00', 11),
  ),
  'chest-closed': chest(false),
  'chest-open': chest(true),
};

export const taking = {
  'workshop-shelf': worktop(
    'workshop-shelf',
    'boards',
    lying(['wrench', 770, 98, 92, -24]),
    tray('workshop-shelf', undefined, 14),
    latch(250),
    latch(710),
  ),

  'ice-shelf': worktop(
    'ice-shelf',
    'ice',
    lying(['pick', 790, 100, 88, 20]),
    tray('ice-shelf', undefined, 14),
    latch(250),
    latch(710),
  ),

  'pit-shelf': worktop(
    'pit-shelf',
    'plates',
    chequers,
    pic('chequered-flag', 916, 108, 60),
    tray('pit-shelf', undefined, 14),
    latch(250),
    latch(710),
  ),
};
