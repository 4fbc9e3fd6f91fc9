// Some grounds, and the functions that draw grounds, for families that have their own. A ground is drawn from its upper left
// corner, and `ground` makes a picture of it.
import { C, cloud, type Drawing, disc, drawing, each, inOneColour, pic, shape, stroke } from '../kit';

const WIDTH = 960;
const HEIGHT = 540;

export const ground = (svg: string, also: readonly string[] = [], width = WIDTH, height = HEIGHT): Drawing =>
  drawing(width, height, `<g transform="translate(${-width / 2} ${-height / 2})">${svg}</g>`, also);

export const rect = (x: number, y: number, width: number, height: number, fill: string, extra = '') =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${fill}" ${extra}/>`;

/** Draws a background whose colour changes from top to bottom. */
export const fade = (top: string, low: string, width = WIDTH, height = HEIGHT) =>
  `<defs><linearGradient id="fade" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${top}"/><stop offset="1" stop-color="${low}"/></linearGradient></defs>` +
  rect(0, 0, width, height, 'url(#fade)');

/** Draws two hills. `low` is about the y at which they begin on the left. */
export const hills = (low: number, far = C.hill, near = C.meadow) =>
  shape(`M0 ${low + 14}Q250 ${low - 30} 634 ${low + 32}L960 ${low + 60}V540H0Z`, far) +
  shape(`M288 540Q403 ${low + 44} 749 ${low + 18}Q883 ${low + 10} 960 ${low + 26}V540Z`, near);

/** Draws pale mountains and a wood at the horizon, behind hills of the same `low`. */
export const faraway = (low: number) =>
  shape(
    `M0 ${low - 20}Q120 ${low - 84} 250 ${low - 40}Q420 ${low - 96} 590 ${low - 24}Q760 ${low - 76} 960 ${low - 6}V${low + 80}H0Z`,
    '#BDE8E4',
  ) +
  inOneColour(
    each(26, i => {
      const x = 10 + 38 * i;
      // The treetops follow the line of the far hill.
      const y = low + 16 - 26 * Math.sin((x / 560) * Math.PI) + (x > 560 ? 0.04 * (x - 560) : 0);
      return disc(x, y, [24, 17, 21, 28, 19][i % 5], i % 3 ? '#999' : '#777');
    }),
    '#6CBF8B',
    '#C9EFC9',
  );

const meadow = (low: number) =>
  fade(C.skyTop, C.skyLow) + cloud(96, 104, 90) + cloud(864, 108, 100) + faraway(low) + hills(low);

/** Draws a pool with a sandy bank and a shaded far edge. */
export const pool = (x: number, y: number, w: number, h: number) =>
  `<ellipse cx="${x}" cy="${y}" rx="${w}" ry="${h}" fill="${C.sand}"/>` +
  `<ellipse cx="${x}" cy="${y - h * 0.02}" rx="${w * 0.95}" ry="${h * 0.9}" fill="${C.waterDark}"/>` +
  `<ellipse cx="${x}" cy="${y + h * 0.05}" rx="${w * 0.95}" ry="${h * 0.83}" fill="${C.water}"/>`;

export const ripple = (x: number, y: number, w: number) =>
  stroke(`M${x - w} ${y}q${w / 2}-9 ${w} 0t${w} 0`, '#fff', 4, 'opacity=".5"');

const lilyPad = (x: number, y: number, size: number) =>
  `<path transform="translate(${x} ${y}) scale(${size})" d="M0 0L36-7A38 19 0 1 0 31 11Z" fill="#3DAA5B"/>`;

export const reeds = (x: number, y: number) =>
  [
    [-14, -46, -6],
    [0, -62, 2],
    [14, -40, 8],
  ]
    .map(
      ([dx, dy, lean]) =>
        stroke(`M${x + dx} ${y}q${lean} ${dy / 2} ${lean} ${dy}`, C.goDark, 5) +
        rect(x + dx + lean - 5, y + dy - 20, 10, 26, C.woodDark, 'rx="5"'),
    )
    .join('');

const pond =
  meadow(120) +
  reeds(60, 176) +
  pool(480, 300, 440, 170) +
  lilyPad(160, 330, 1) +
  pic('lotus', 158, 316, 36) +
  lilyPad(790, 226, 0.85) +
  ripple(420, 220, 34) +
  ripple(640, 390, 30) +
  ripple(300, 400, 26);

const awning = each(16, i => `<path d="M${i * 60} 50h60v44a30 24 0 0 1-60 0z" fill="${i % 2 ? '#fff' : '#F4575B'}"/>`);
const market =
  meadow(330) +
  rect(24, 80, 14, 240, C.woodDark) +
  rect(922, 80, 14, 240, C.woodDark) +
  rect(38, 90, 884, 220, '#FBE3BE') +
  rect(12, 310, 936, 96, '#C08552', 'rx="14"') +
  rect(12, 310, 936, 14, C.wood, 'rx="7"') +
  awning;

const stars = [
  [80, 96, 3],
  [170, 190, 2],
  [250, 90, 2.5],
  [340, 220, 2],
  [430, 120, 3],
  [540, 80, 2],
  [610, 200, 2.5],
  [690, 110, 2],
  [905, 240, 2.5],
  [60, 270, 2],
  [500, 270, 2],
  [770, 250, 2],
];
const night =
  fade('#1F2F66', '#5A6FB5') +
  stars.map(([x, y, r]) => disc(x, y, r, '#fff')).join('') +
  `<path d="M829 84A46 46 0 1 0 870 153A40 40 0 1 1 829 84Z" fill="#FFF0B8"/>` +
  hills(400, '#2F6B4E', '#245741');

const weed = (x: number, floor: number, height: number, color: string) =>
  stroke(`M${x} ${floor}q-26-${height * 0.25} 0-${height * 0.5}t0-${height * 0.5}`, color, 16);
const bubble = (x: number, y: number, r: number) =>
  disc(x, y, r, '#ffffff77') + disc(x - r * 0.3, y - r * 0.3, r * 0.28, '#fff');

const sea =
  fade(C.waterLight, C.waterDark) +
  weed(44, 520, 190, '#3DAA5B') +
  weed(84, 520, 120, C.leafLight) +
  weed(916, 520, 210, '#3DAA5B') +
  weed(878, 520, 130, C.leafLight) +
  `<path d="M0 498Q260 462 500 490T960 480V540H0Z" fill="${C.sand}"/>` +
  bubble(130, 130, 14) +
  bubble(104, 180, 8) +
  bubble(850, 150, 16) +
  bubble(880, 206, 9) +
  bubble(160, 300, 9);

/** The sea on a screen that is higher than wide, with light from above and a reef below. */
const seaUpright =
  rect(0, 0, 540, 960, '#8ADAF7') +
  shape('M0 250Q140 210 280 246T540 236V960H0Z', '#74CDF2') +
  shape('M0 500Q150 460 300 498T540 484V960H0Z', '#5DBDEB') +
  shape('M0 730Q130 694 270 726T540 716V960H0Z', '#48ABE0') +
  shape('M120 80H190L96 960H-60ZM300 80H400L470 960H290Z', '#ffffff26') +
  inOneColour(
    pic('tropical-fish', 470, 190, 58) +
      pic('tropical-fish', 500, 262, 42) +
      pic('tropical-fish', 60, 402, 50) +
      pic('tropical-fish', 30, 346, 36) +
      shape('M0 960V850Q60 800 120 850T250 860Q330 800 400 840T540 820V960Z', '#777') +
      pic('coral', 70, 800, 130) +
      pic('coral', 468, 770, 160) +
      pic('spiral-shell', 392, 818, 64),
    '#2C86C4',
    '#9ADCF6',
  ) +
  weed(30, 950, 190, '#3DAA5B') +
  weed(70, 950, 120, C.leafLight) +
  weed(508, 950, 210, '#3DAA5B') +
  weed(470, 950, 130, C.leafLight) +
  `<path d="M0 922Q140 884 280 912T540 902V960H0Z" fill="${C.sand}"/>` +
  pic('coral', 130, 912, 60) +
  pic('spiral-shell', 420, 926, 40) +
  bubble(96, 150, 16) +
  bubble(70, 210, 9) +
  bubble(440, 372, 13);

/** The ground of the account screens. It is part of the app, not of a pack. */
export const upright = ground(seaUpright, [], 540, 960);

export const grounds = {
  meadow: ground(meadow(400), ['commonBg1']),
  pond: ground(pond),
  market: ground(market),
  night: ground(night),
  sea: ground(sea),
  plain: ground(rect(0, 0, WIDTH, HEIGHT, C.ground), ['commonBg2', 'CommonBackground']),
};
