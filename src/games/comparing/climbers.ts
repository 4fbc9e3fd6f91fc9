// The drawings of the steps that a boy climbs: up to an apple in an orchard, or down over stumps to a boat.
import { C, cloud, disc, drawing, inOneColour, pic, shape, stroke } from '../../../drawing/kit';
import { fade, ground, hills, rect, ripple } from '../../../drawing/shared/grounds';
import { table } from '../../../drawing/shared/places';
import { tree } from '../../../drawing/shared/rooms';

/** The sawn top of a post. */
const postTop = drawing(
  124,
  40,
  `<ellipse cx="0" cy="3" rx="60" ry="15" fill="${C.woodDark}"/><ellipse cx="0" cy="0" rx="56" ry="13" fill="#F0CD9C"/><ellipse cx="0" cy="0" rx="34" ry="7" fill="none" stroke="${C.wood}" stroke-width="4"/>`,
);

/** The ground of an orchard. The apple hangs alone at the end of a branch. */
const climb =
  fade(C.skyTop, C.skyLow) +
  cloud(150, 120, 110) +
  cloud(470, 96, 90) +
  inOneColour(
    [30, 130, 236, 340, 450, 556, 668, 776, 880].map((x, i) => tree(x, 332, 42 + 11 * (i % 3))).join(''),
    '#4FA98A',
    '#D6F2E4',
  ) +
  hills(310) +
  `<path d="M960 440H904Q930 320 926 150H960Z" fill="${C.woodDark}"/>` +
  stroke('M940 190Q890 136 838 108', C.woodDark, 15) +
  disc(946, 84, 74, C.leaf) +
  disc(884, 62, 40, C.leaf) +
  disc(956, 200, 40, C.leaf) +
  disc(934, 70, 40, C.leafLight) +
  pic('blossom', 790, 408, 34) +
  table;

/** Draws a ship far away. */
const sail = (x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size})">${shape('M-36-12H36L26 2H-26Z', '#555')}${shape('M-3-16V-76L-32-16ZM4-16V-62L30-16Z', '#ccc')}</g>`;

/** The ground of a cliff and open water, with sand in front where the numbers lie. */
const crossing =
  fade(C.skyTop, C.skyLow) +
  cloud(420, 104, 110) +
  cloud(700, 130, 80) +
  inOneColour(
    shape('M150 274Q250 206 350 274ZM640 274Q790 190 980 274Z', '#888') +
      [460, 590].map((x, i) => sail(x, 272, 1 - 0.3 * i)).join(''),
    '#3E9FD6',
    '#D9F3FF',
  ) +
  rect(0, 270, 960, 180, C.water) +
  rect(0, 270, 960, 8, C.waterLight) +
  ripple(420, 330, 30) +
  ripple(560, 300, 26) +
  ripple(900, 300, 26) +
  `<path d="M0 250H130Q152 274 126 330T110 440H0Z" fill="${C.wood}"/>` +
  `<path d="M0 238H128Q150 238 142 256T0 270Z" fill="${C.leafLight}"/>` +
  table;

const boat = drawing(
  230,
  96,
  `<path d="M-112 -36H112Q104 40 66 44H-70Q-104 40 -112 -36Z" fill="#F4575B"/>` +
    `<path d="M-112 -36H112L109 -16H-109Z" fill="#fff"/>` +
    disc(-40, 12, 9, '#fff') +
    disc(0, 12, 9, '#fff') +
    disc(40, 12, 9, '#fff'),
);

/** An apple with the stem by which it hangs. */
const apple = drawing(
  104,
  128,
  stroke('M2 -20Q6 -40 0 -60', C.woodDark, 7) +
    pic('red-apple', 0, 12, 104) +
    stroke('M-28 12Q-32 -2 -22 -10', '#FF9C96', 8),
);

const splash = drawing(
  140,
  80,
  [-52, -28, 0, 28, 52]
    .map((x, i) =>
      stroke(`M${x * 0.5} 30Q${x * 0.7} ${[6, -14, -24, -14, 6][i]} ${x} ${[4, -20, -30, -20, 4][i]}`, '#fff', 9),
    )
    .join(''),
);

export const climbers = {
  climb: ground(climb),
  crossing: ground(crossing),
  'post-top': postTop,
  apple,
  boat,
  splash,
};
