// The drawings of caterpillars in the garden, and of the sunflower that they want to eat.
import { C, cloud, disc, drawing, each, inOneColour, stroke } from '../../../../drawing/kit';
import { fade, ground, rect } from '../../../../drawing/shared/grounds';
import { bank, type Face, faces, food, inCoat } from './parts';

/** The caterpillars' coats: skin, shade, lines, and the light middle that carries a number. */
const coats = {
  green: ['#3FD07F', '#22B565', '#0B7A42', '#E6FBEA'],
  blue: ['#5CBDF8', '#2C9CE4', '#11598F', '#E3F4FF'],
  violet: ['#BC97F5', '#9D6DE6', '#56309E', '#F3EBFF'],
} as const;
type Coat = keyof typeof coats;

const head = (coat: Coat, face: Face) => {
  const [skin, shade, ink] = coats[coat];
  return drawing(
    124,
    136,
    `<g transform="translate(0 12)">${stroke('M-15-36Q-20-58-34-62M15-36Q20-58 34-62', ink, 6)}${disc(-36, -64, 8, C.sun)}${disc(36, -64, 8, C.sun)}` +
      disc(0, 0, 54, shade) +
      disc(0, -3, 50, skin) +
      `${disc(-34, 14, 8, '#FF8687BB')}${disc(34, 14, 8, '#FF8687BB')}<g transform="translate(0 8) scale(1.2)">${faces[face]}</g></g>`,
  );
};

/** Draws a part of the body: with feet, as a loose bead with a rim, and as the pale place of a missing one. */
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

const caterpillar = <C extends Coat>(coat: C) => inCoat(coat, face => head(coat, face), part(coat));

/** Draws a tuft of grass, seen in front of whoever is behind it. */
const tuft = (x: number, y: number, size: number, color: string) =>
  `<path transform="translate(${x} ${y}) scale(${size})" d="M-30 10Q-30-16-44-30Q-20-22-15-4Q-14-36-2-52Q2-24 8-6Q14-26 36-36Q24-14 26 10Z" fill="${color}"/>`;

/** The ground of the caterpillars: a garden with its hedge and fence far away, and high grass in front. */
const garden =
  fade(C.skyTop, C.skyLow) +
  cloud(110, 92, 80) +
  cloud(560, 88, 90) +
  inOneColour(
    each(11, i => disc(10 + 94 * i, 150, i % 2 ? 40 : 54, i % 3 ? '#999' : '#777')) +
      each(25, i => `<path d="M${8 + 40 * i} 170V122L${18 + 40 * i} 110L${28 + 40 * i} 122V170Z" fill="#fff"/>`) +
      rect(0, 132, 960, 8, '#fff'),
    '#5FB86A',
    '#DDF5CE',
  ) +
  bank('', C.hill, C.meadow) +
  [
    [40, 330, 0.5],
    [640, 322, 0.55],
    [912, 336, 0.5],
  ]
    .map(([x, y, size]) => tuft(x, y, size, C.meadow))
    .join('') +
  each(14, i => tuft(12 + 74 * i, 546, i % 3 ? 0.7 : 0.95, i % 2 ? '#4FA83F' : '#5DB64C'));

export const caterpillars = {
  ...caterpillar('green'),
  ...caterpillar('blue'),
  ...caterpillar('violet'),
  garden: ground(garden),
  ...food('sunflower', 'sunflower', [
    [44, -46],
    [34, -22],
    [42, 2],
  ]),
};
