// Grounds seen from straight above, for geometry and measuring: seen from the side, angles and lengths would not be true. Most
// are dark, so that what is drawn on them stands out. They are flat shapes in two or three tones, without rims.
import { css } from '../../src/colours';
import { MAT } from '../../src/widgets/look/looks';
import { C, disc, drawing, each, oval, pic, shape, stroke } from '../kit';
import { ground, rect } from './grounds';

/** A table of boards. */
const table =
  rect(0, 0, 960, 540, C.wood) +
  each(3, i => rect(0, 148 + i * 196, 960, 98, '#CD9D6E')) +
  stroke(
    each(5, i => `M0 ${50 + i * 98}H960`),
    '#BB8A5C',
    3,
  ) +
  stroke(
    each(20, i => {
      const [x, y, wide] = [(i * 217) % 900, 82 + Math.floor(i / 4) * 98 + (i % 2) * 30, 70 + (i % 3) * 30];
      return `M${x} ${y}q${wide / 2}-7 ${wide} 0`;
    }),
    '#C29264',
    3,
  );

/** Draws a workbench, and what lies on it. */
export const bench = (...things: readonly string[]) => ground(table + things.join(''));

const GRASS = ['#34783F', '#3A8447'];
export const meadow = rect(0, 0, 960, 540, GRASS[0]) + each(8, i => rect(i * 123 + 14, 0, 61.5, 540, GRASS[1]));

/** Draws a tree: three layers of leaves, the upper ones smaller and lighter. */
export const tree = (x: number, y: number, r: number) => {
  const crown = (cx: number, cy: number, size: number, fill: string) =>
    each(7, i => {
      const turn = (i * 2 * Math.PI) / 7 + r;
      return disc(cx + size * 0.62 * Math.cos(turn), cy + size * 0.62 * Math.sin(turn), size * 0.46, fill);
    }) + disc(cx, cy, size * 0.7, fill);
  return (
    crown(x, y, r, '#23633A') +
    crown(x - r * 0.08, y - r * 0.1, r * 0.74, '#2F7D46') +
    crown(x - r * 0.16, y - r * 0.2, r * 0.42, '#4A9E58')
  );
};

export const flowers = (fill: string, ...places: readonly (readonly [x: number, y: number])[]) =>
  places
    .map(
      ([x, y]) =>
        each(5, i => disc(x + 4.4 * Math.cos(i * 1.257), y + 4.4 * Math.sin(i * 1.257), 3, fill)) +
        disc(x, y, 2.6, C.sun),
    )
    .join('');

/** Draws the crests of waves. */
const waves = (...places: readonly (readonly [x: number, y: number, size: number])[]) =>
  stroke(places.map(([x, y, size]) => `M${x} ${y}q${size / 2}-8 ${size} 0t${size} 0`).join(''), C.waterLight, 4);

/** A meadow with a river at its right side, under the buttons. */
const pasture =
  meadow +
  shape('M772 0Q748 90 770 180T764 360T776 540H960V0Z', '#E3CB95') +
  shape('M786 0Q764 90 784 180T780 360T790 540H960V0Z', C.waterDark) +
  shape('M796 0Q776 90 796 180T792 360T802 540H960V0Z', C.water) +
  waves([836, 90, 24], [896, 226, 24], [826, 262, 20], [908, 520, 24], [822, 396, 20]);

/** A checked cloth with fringes on the grass. */
const picnic =
  meadow +
  stroke(
    each(26, i => `M13 ${68 + i * 14}H947`),
    '#fff',
    4,
  ) +
  rect(18, 60, 924, 368, css(MAT.floor)) +
  `<g opacity=".35">${each(11, i => rect(58 + 80.3 * i, 60, 40.2, 368, '#4B8ED6'))}${each(4, i => rect(18, 101 + 81.8 * i, 924, 40.9, '#4B8ED6'))}</g>` +
  '<rect x="23" y="65" width="914" height="358" fill="none" stroke="#fff" stroke-width="5" opacity=".75"/>' +
  flowers('#fff', [120, 500], [640, 500], [800, 478]) +
  flowers('#F7B3CC', [196, 474], [720, 470], [560, 482]);

const duck =
  shape('M-30 0Q-20 -17 4 -15Q20 -12 22 0Q20 12 4 15Q-20 17 -30 0Z', '#fff') +
  shape('M-16 -13Q4 -18 12 -6Q-2 -6 -20 -4ZM-16 13Q4 18 12 6Q-2 6 -20 4Z', '#DCE6EF') +
  shape('M26 -5L42 -4Q45 0 42 4L26 5Z', '#FF8A2B') +
  disc(22, 0, 10, '#2E9E68') +
  disc(25, -5, 1.8, '#1C1C1C') +
  disc(25, 5, 1.8, '#1C1C1C');

const FUR = { coat: '#EDEFF5', stripes: '#D3D8E4', shade: '#C9CFDD', ears: '#F2A7C9' };
/** A cat that lies asleep, with its head on the left. */
const cat =
  oval(9, 1, 61, 43, FUR.coat) +
  stroke('M22 -39Q33 -22 25 -4M41 -34Q53 -18 43 0M58 -22Q66 -10 58 4', FUR.stripes, 6) +
  stroke('M62 12Q46 48 8 43', FUR.shade, 17) +
  stroke('M6 43H-6', '#F4F7FB', 17) +
  shape('M-66 -16L-68 -45L-42 -33ZM-28 -33L-6 -45L-8 -16Z', '#fff') +
  shape('M-61 -24L-62 -37L-50 -31ZM-21 -31L-11 -38L-12 -24Z', FUR.ears) +
  oval(-37, -8, 33, 27, '#fff') +
  oval(-37, 6, 14, 10, '#F4F7FB') +
  stroke('M-58 -8q6 6 12 0M-28 -8q6 6 12 0', '#5B7694', 4) +
  shape('M-41 1h8l-4 5z', FUR.ears);

/** The animals that move by themselves. */
const life = {
  'picnic-life': drawing(64, 64, pic('butterfly', 0, 0, 60)),
  'pasture-life': drawing(92, 44, duck),
  'match-table-life': drawing(132, 92, `<g transform="scale(.78)">${cat}</g>`),
  // A dragonfly.
  'lake-life': drawing(
    64,
    52,
    [-1, 1]
      .map(
        side =>
          `<ellipse cx="-4" cy="${13 * side}" rx="8" ry="15" fill="#fff" transform="rotate(${-16 * side} -4 0)"/><ellipse cx="8" cy="${12 * side}" rx="7" ry="13" fill="#DDF3FE" transform="rotate(${-30 * side} 8 0)"/>`,
      )
      .join('') +
      stroke('M-18 0H26', '#2E9E68', 6) +
      disc(-20, 0, 7, '#1F7A3E'),
  ),
};

export const above = {
  bench: bench(),
  pasture: ground(pasture),
  picnic: ground(picnic),
  ...life,
};
