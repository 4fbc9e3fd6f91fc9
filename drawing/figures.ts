// Mathematical figures for small pictures: written numbers, parts of a whole, solids, clocks, scales. (x, y) is their middle.
import { box, C, disc, each, pic, stroke } from './kit';

export type Coat = { fill: string; rim: string };
export const coats = {
  sun: { fill: C.sun, rim: C.sunDark },
  go: { fill: C.go, rim: C.goDark },
  blue: { fill: '#6FB6F2', rim: C.bar },
  plus: { fill: C.plus, rim: C.plusDark },
  minus: { fill: C.minus, rim: C.minusDark },
  paper: { fill: C.paper, rim: C.bar },
  wood: { fill: C.wood, rim: C.woodDark },
} satisfies Record<string, Coat>;

/** The digits and signs as lines, 16 high: pictures are drawn without a font. */
const signs: Record<string, [width: number, path: string]> = {
  0: [10, 'M5 0C8 0 10 3 10 8S8 16 5 16 0 13 0 8 2 0 5 0Z'],
  1: [6, 'M0 3.5L5 0V16'],
  2: [10, 'M.7 4.6C1 1.6 3 0 5.2 0 8 0 9.6 1.8 9.6 4.4 9.6 8 4 11 .6 16H10'],
  3: [
    10,
    'M.8 2.6C2 .8 3.4 0 5 0 7.6 0 9.2 1.6 9.2 3.8 9.2 6.2 7.4 7.6 4.6 7.6 8 7.6 9.8 9.4 9.8 11.8 9.8 14.4 7.8 16 5 16 2.8 16 1.2 15 .4 13.2',
  ],
  4: [10, 'M7.4 16V0L0 11.4H10'],
  5: [10, 'M9 0H2L1.2 7C2.2 6.3 3.4 6 4.8 6 7.8 6 9.8 8 9.8 11 9.8 14 7.8 16 4.8 16 2.8 16 1.2 15.2 .4 13.6'],
  6: [10, 'M8 .2C3 2.4 .2 6.4 .2 11 .2 14 2.2 16 5 16S9.8 14 9.8 11.2 7.8 6.4 5 6.4 1 8 .3 10.4'],
  7: [10, 'M.4 0H9.8L4 16'],
  8: [
    10,
    'M5 7.6C2.4 7.6 .8 6 .8 3.8S2.4 0 5 0 9.2 1.6 9.2 3.8 7.6 7.6 5 7.6C2 7.6 .2 9.4 .2 11.8S2 16 5 16 9.8 14.2 9.8 11.8 8 7.6 5 7.6Z',
  ],
  9: [10, 'M2 15.8C7 13.6 9.8 9.6 9.8 5 9.8 2 7.8 0 5 0S.2 2 .2 4.8 2.2 9.6 5 9.6 9 8 9.7 5.6'],
  '+': [10, 'M5 3.5V12.5M.5 8H9.5'],
  '-': [10, 'M.5 8H9.5'],
  '×': [9, 'M1 4.5L8 11.5M8 4.5L1 11.5'],
  '÷': [10, 'M.5 8H9.5M5 3.4V3.5M5 12.5V12.6'],
  '=': [10, 'M.5 5.6H9.5M.5 10.4H9.5'],
  '<': [9, 'M8.5 2.5L.5 8L8.5 13.5'],
  '>': [9, 'M.5 2.5L8.5 8L.5 13.5'],
  '.': [1, 'M.5 15.6V15.7'],
  ':': [1, 'M.5 5V5.1M.5 12V12.1'],
  '?': [10, 'M1 4C1.4 1.4 3 0 5 0 7.6 0 9.2 1.6 9.2 4 9.2 7.2 5 7.4 5 10.4M5 15.4V15.5'],
  x: [9, 'M.5 5.5L8.5 16M8.5 5.5L.5 16'],
  y: [9, 'M.5 5.5L4.6 13.5M8.5 5.5L3.2 18.5'],
  n: [9, 'M.8 5.5V16M.8 9C2 6.8 3.4 5.6 5.2 5.6 7.4 5.6 8.4 7 8.4 9.4V16'],
  a: [9, 'M8.2 5.5V16M8.2 9C7.4 6.8 6 5.6 4.2 5.6 2 5.6 .6 7.8 .6 10.8S2 16 4.2 16C6 16 7.4 14.8 8.2 12.6'],
  k: [8, 'M.8 0V16M7.6 5.5L.8 11.6M3.4 9.4L8 16'],
  m: [
    13,
    'M.8 5.5V16M.8 9C1.6 6.8 2.8 5.6 4.2 5.6 6 5.6 6.8 7 6.8 9.4V16M6.8 9C7.6 6.8 8.8 5.6 10.2 5.6 12 5.6 12.8 7 12.8 9.4V16',
  ],
  '²': [5, 'M.5 1.6C.8 .4 1.6 0 2.5 0 3.8 0 4.6 .8 4.6 1.8 4.6 3.6 1.5 4.6 .4 7H5'],
  '³': [
    5,
    'M.5 .8C1 .3 1.7 0 2.5 0 3.7 0 4.5 .7 4.5 1.7S3.6 3.3 2.2 3.3C3.8 3.3 4.8 4 4.8 5.2S3.8 7 2.5 7C1.5 7 .8 6.6 .3 5.9',
  ],
  '√': [12, 'M0 9L2.5 8 5.5 16 9 0H13'],
  '°': [4, 'M2 0A2 2 0 1 1 1.99 0'],
  ' ': [4, ''],
};

/** Writes numbers and signs. */
export function write(words: string | number, x: number, y: number, height: number, color: string = C.ink) {
  const glyphs = [...String(words)].map(sign => signs[sign]);
  const gap = 4.5;
  const width = glyphs.reduce((sum, [w]) => sum + w + gap, -gap);
  let left = -width / 2;
  const lines = glyphs.map(([w, path]) => {
    const line = `<path transform="translate(${left} -8)" d="${path}"/>`;
    left += w + gap;
    return path && line;
  });
  return `<g transform="translate(${x} ${y}) scale(${height / 16})" fill="none" stroke="${color}" stroke-width="3.2" stroke-linecap="round" stroke-linejoin="round">${lines.join('')}</g>`;
}

/** Draws a card with a number or a sign on it. */
export const card = (words: string | number, x: number, y: number, w = 34, h = 40, coat: Coat = coats.paper) =>
  box(x, y, w, h, 8, coat.fill, coat.rim, 3) + write(words, x, y, h * 0.5, coat === coats.paper ? C.bar : C.ink);

/** Draws a round badge at the lower right of a tile. Its sign says what is done with the things on the tile. */
export const badge = (sign: string) => disc(32, 30, 18, C.bar, '#fff', 3) + write(sign, 32, 30, 20, '#fff');

export const fraction = (
  over: string | number,
  under: string | number,
  x: number,
  y: number,
  size: number,
  color: string = C.ink,
) =>
  write(over, x, y - size * 0.36, size * 0.5, color) +
  stroke(`M${x - size * 0.28} ${y}H${x + size * 0.28}`, color, size * 0.09) +
  write(under, x, y + size * 0.36, size * 0.5, color);

/** Returns a point of a circle: `turn` runs clockwise from 0 at the top to 1. */
const spot = (x: number, y: number, r: number, turn: number) => {
  const angle = (turn * 2 - 0.5) * Math.PI;
  return `${(x + r * Math.cos(angle)).toFixed(2)} ${(y + r * Math.sin(angle)).toFixed(2)}`;
};

/** Draws a round whole in equal parts, of which the first `filled` ones have a colour. */
export function pie(x: number, y: number, r: number, parts: number, filled: number, { fill, rim }: Coat = coats.sun) {
  const far = filled / parts > 0.5 ? 1 : 0;
  const slice =
    filled >= parts
      ? disc(x, y, r, fill)
      : `<path d="M${x} ${y}L${spot(x, y, r, 0)}A${r} ${r} 0 ${far} 1 ${spot(x, y, r, filled / parts)}Z" fill="${fill}"/>`;
  const cuts = each(parts, i => `M${x} ${y}L${spot(x, y, r, i / parts)}`);
  return (
    disc(x, y, r, '#fff') +
    (filled ? slice : '') +
    stroke(cuts, rim, r * 0.08) +
    `<circle cx="${x}" cy="${y}" r="${r}" fill="none" stroke="${rim}" stroke-width="${r * 0.11}"/>`
  );
}

/** Draws a box of cells, coloured row by row. */
export function grid(
  x: number,
  y: number,
  cell: number,
  columns: number,
  rows: number,
  filled: number,
  { fill, rim }: Coat = coats.sun,
) {
  const left = x - (cell * columns) / 2;
  const top = y - (cell * rows) / 2;
  return each(
    columns * rows,
    i =>
      `<rect x="${left + cell * (i % columns)}" y="${top + cell * Math.floor(i / columns)}" width="${cell}" height="${cell}" fill="${i < filled ? fill : '#fff'}" stroke="${rim}" stroke-width="${Math.max(1, cell * 0.1)}"/>`,
  );
}

/** Draws a strip of equal parts, side by side. */
export const strip = (
  x: number,
  y: number,
  w: number,
  h: number,
  parts: number,
  filled: number,
  { fill, rim }: Coat = coats.sun,
) =>
  each(
    parts,
    i =>
      `<rect x="${x - w / 2 + (i * w) / parts}" y="${y - h / 2}" width="${w / parts}" height="${h}" fill="${i < filled ? fill : '#fff'}" stroke="${rim}" stroke-width="2.5"/>`,
  );

export const polygon = (points: string, { fill, rim }: Coat = coats.blue, width = 4) =>
  `<polygon points="${points}" fill="${fill}" stroke="${rim}" stroke-width="${width}" stroke-linejoin="round"/>`;

/** Draws a coin with its number. */
export const coin = (value: 1 | 10 | 100, x: number, y: number, size: number) =>
  pic(`coin-${value}`, x, y, size) +
  write(value, x, y, size * (value === 1 ? 0.42 : value === 10 ? 0.34 : 0.28), value === 1 ? C.sunInk : '#fff');

/** Draws a coin that is worth a tenth or a hundredth. Its fraction is as large as the rim allows. */
export function partCoin(part: 'tenth' | 'hundredth', x: number, y: number, size: number) {
  const [under, high, color] = part === 'tenth' ? [10, 0.33, '#8E1E52'] : [100, 0.27, '#8A4300'];
  const line = y - 0.04 * size;
  return (
    pic(`coin-${part}`, x, y, size) +
    write(1, x, line - 0.2 * size, 0.27 * size, color) +
    stroke(`M${x - 0.27 * size} ${line}H${x + 0.27 * size}`, color, 0.05 * size) +
    write(under, x, line + (0.07 + high / 2) * size, high * size, color)
  );
}

/** Draws a counter for plus one or minus one. */
export const counter = (sign: '+' | '-', x: number, y: number, r = 13) => {
  const { fill, rim } = sign === '+' ? coats.plus : coats.minus;
  return disc(x, y, r, fill, rim, 3) + write(sign, x, y, r * 1.1, '#fff');
};

/** Draws an algebra tile: pink is plus, green is minus. */
export const algebraTile = (words: string, x: number, y: number, w: number, h: number, plus = true) => {
  const { fill, rim } = plus ? coats.plus : coats.minus;
  return box(x, y, w, h, 6, fill, rim, 3) + (words && write(words, x, y, Math.min(w, h, 40) * 0.5, '#fff'));
};

export const cube = (x: number, y: number, s: number, [top, left, right] = ['#BFE0FB', '#6FB6F2', C.bar]) => {
  const [w, h] = [s * 0.5, s * 0.28];
  const side = s * 0.56;
  return (
    `<path d="M${x} ${y - side}L${x + w} ${y - side + h}L${x} ${y - side + 2 * h}L${x - w} ${y - side + h}Z" fill="${top}"/>` +
    `<path d="M${x - w} ${y - side + h}L${x} ${y - side + 2 * h}V${y + side}L${x - w} ${y + side - h}Z" fill="${left}"/>` +
    `<path d="M${x + w} ${y - side + h}L${x} ${y - side + 2 * h}V${y + side}L${x + w} ${y + side - h}Z" fill="${right}"/>`
  );
};
export const cylinder = (x: number, y: number, w: number, h: number, fill = '#FF9F45', top = '#FFD2A1') =>
  `<path d="M${x - w / 2} ${y - h / 2}V${y + h / 2}A${w / 2} ${w * 0.16} 0 0 0 ${x + w / 2} ${y + h / 2}V${y - h / 2}Z" fill="${fill}"/><ellipse cx="${x}" cy="${y - h / 2}" rx="${w / 2}" ry="${w * 0.16}" fill="${top}"/>`;
export const cone = (x: number, y: number, w: number, h: number, fill = '#F2609A') =>
  `<path d="M${x} ${y - h / 2}L${x + w / 2} ${y + h / 2}A${w / 2} ${w * 0.16} 0 0 1 ${x - w / 2} ${y + h / 2}Z" fill="${fill}"/><path d="M${x} ${y - h / 2}L${x + w * 0.1} ${y + h * 0.63}L${x - w / 2} ${y + h / 2}Z" fill="#fff" opacity=".25"/>`;
export const ball = (x: number, y: number, r: number, fill: string = C.go) =>
  disc(x, y, r, fill) + disc(x - r * 0.32, y - r * 0.34, r * 0.26, '#ffffff99');

export function clock(x: number, y: number, r: number, hour: number, minute: number) {
  const ticks = each(12, i => `M${spot(x, y, r * 0.74, i / 12)}L${spot(x, y, r * 0.8, i / 12)}`);
  return (
    disc(x, y, r, '#fff', C.bar, r * 0.14) +
    stroke(ticks, C.inkSoft, r * 0.06) +
    stroke(`M${x} ${y}L${spot(x, y, r * 0.4, (hour + minute / 60) / 12)}`, C.ink, r * 0.13) +
    stroke(`M${x} ${y}L${spot(x, y, r * 0.6, minute / 60)}`, C.plus, r * 0.09) +
    disc(x, y, r * 0.09, C.ink)
  );
}

/** Draws a protractor, with an arm at each of the given degrees. */
export function protractor(x: number, y: number, r: number, ...degrees: number[]) {
  const at = (length: number, degree: number) => spot(x, y, length, 0.25 - degree / 360);
  const ticks = each(13, i => `M${at(r * 0.84, i * 15)}L${at(r * 0.94, i * 15)}`);
  return (
    `<path d="M${x - r} ${y}A${r} ${r} 0 0 1 ${x + r} ${y}Z" fill="${C.sunPale}" stroke="${C.sunDark}" stroke-width="3.5" stroke-linejoin="round"/>` +
    stroke(ticks, C.sunDark, 2) +
    degrees.map(degree => stroke(`M${x} ${y}L${at(r * 0.98, degree)}`, C.plus, 5)).join('') +
    disc(x, y, 5, C.ink)
  );
}

export function arrow(x1: number, y1: number, x2: number, y2: number, color: string = C.bar) {
  const turn = (Math.atan2(y2 - y1, x2 - x1) * 180) / Math.PI;
  return (
    stroke(`M${x1} ${y1}L${x2} ${y2}`, color, 5) +
    `<g transform="translate(${x2} ${y2}) rotate(${turn})">${stroke('M-10 -9L0 0L-10 9', color, 5)}</g>`
  );
}
