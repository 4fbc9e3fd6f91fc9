// The drawings of the number puzzles. Each picture has rays behind it, so that no two of its pieces are alike.
import { portrait } from '../../../drawing/friends';
import { KINDS } from '../../../drawing/friends/kinds';
import {
  pictures as all,
  C,
  type Drawing,
  disc,
  drawing,
  each,
  inOneColour,
  pic,
  shape,
  stroke,
} from '../../../drawing/kit';
import { fade, ground } from '../../../drawing/shared/grounds';
import { tray } from '../../../drawing/shared/places';
import type { FriendName } from '../../widgets/friends/kinds';
import { SCENES, type Scene } from './scenes';

const SIZE = 450;
const RAYS = 16;
const GROUNDS: Record<Scene, readonly [light: string, dark: string]> = {
  tiger: ['#D9F0C9', '#BFE3A8'],
  parrot: ['#FFEFB8', '#FFE08A'],
  elephant: ['#CFEBF9', '#A9DBF3'],
  lion: ['#FFE0CC', '#FFC9A8'],
  butterfly: ['#E2F5E9', '#C2E8D0'],
  rocket: ['#FFD45C', '#FFC02E'],
};

/** Draws a ray from the middle to the edge of the picture. */
const ray = (i: number, fill: string) => {
  const [from, to] = [i, i + 1].map(edge => {
    const turn = (2 * Math.PI * edge) / RAYS;
    const [x, y] = [Math.cos(turn), Math.sin(turn)];
    const reach = SIZE / 2 / Math.max(Math.abs(x), Math.abs(y));
    return `${(reach * x).toFixed(1)} ${(reach * y).toFixed(1)}`;
  });
  return `<path d="M0 0L${from}L${to}Z" fill="${fill}"/>`;
};

const scene = (name: Scene) =>
  drawing(
    SIZE,
    SIZE,
    Array.from({ length: RAYS }, (_, i) => ray(i, GROUNDS[name][i % 2])).join('') +
      (name in KINDS
        ? `<g transform="translate(0 16) scale(2.9)">${portrait(name as FriendName, 'laughs')}</g>`
        : pic(name, 0, 0, SIZE * 0.96)),
  );

const STARS = [
  [40, 76],
  [190, 96],
  [410, 84],
  [600, 70],
  [30, 250],
  [214, 300],
  [450, 250],
  [590, 330],
  [180, 520],
  [420, 524],
  [640, 420],
  [700, 500],
  [800, 400],
  [934, 392],
  [780, 524],
];
/** The sky at night. */
const starry =
  fade('#1A2458', '#3D4C9C') +
  STARS.map(([x, y], i) => disc(x, y, 2 + (i % 3), i % 4 ? '#fff' : C.sun)).join('') +
  inOneColour(
    pic('ringed-planet', 44, 330, 60) + pic('comet', 200, 180, 56) + pic('satellite', 740, 440, 62),
    '#33417F',
    '#7D8BD8',
  );

const leaf = (x: number, y: number, turn: number, size: number, fill: string) =>
  `<path transform="translate(${x} ${y}) rotate(${turn}) scale(${size})" d="M0 0Q50 -44 120 0Q50 44 0 0Z" fill="${fill}"/>`;
/** Draws a liana that hangs between two spots, with leaves along it. */
const liana = (x: number, y: number, wide: number, deep: number) =>
  stroke(`M${x} ${y}Q${x + wide / 2} ${y + 2 * deep} ${x + wide} ${y}`, '#5FA94B', 8) +
  each(5, i => {
    const along = (i + 0.5) / 5;
    return leaf(x + along * wide, y + 4 * deep * along * (1 - along), i % 2 ? 60 : 120, 0.34, '#5FA94B');
  });
/** The tops and trunks of the trees between which the monkey lives. */
const canopy =
  fade('#A5DD86', '#DDF5BF') +
  [40, 300, 520, 740, 930]
    .map((x, i) =>
      shape(
        `M${x - 26} 50H${x + 26}Q${x + 20} 300 ${x + 48} 440H${x - 48}Q${x - 20} 300 ${x - 26} 50Z`,
        i % 2 ? '#8CCB70' : '#98D47B',
      ),
    )
    .join('') +
  liana(190, 70, 250, 62) +
  liana(440, 70, 230, 84) +
  liana(670, 70, 200, 54) +
  each(17, i => leaf(60 * i, 40, 50 + ((i * 47) % 80), 0.9, '#6DBB55')) +
  each(14, i => leaf(76 * i - 10, 34, 40 + ((i * 61) % 100), 0.66, C.leaf)) +
  shape('M0 540V424Q240 392 480 416T960 408V540Z', '#7CC665');
/** A tree stump on which a number lies. */
const stump =
  shape('M-56 -50H56Q56 10 74 34Q40 30 24 40Q0 26 -24 40Q-40 30 -74 34Q-56 10 -56 -50Z', '#A56E46') +
  stroke('M-30 -30V6M0 -34V14M30 -30V4', '#865434', 6);

export const pictures = all({
  canopy: ground(canopy + tray(480, 498)),
  stump: drawing(150, 100, stump),
  ...(Object.fromEntries(SCENES.map(name => [name, scene(name)])) as Record<Scene, Drawing>),
  starry: ground(starry),
  /** The rocket points up. */
  spaceship: drawing(136, 136, pic('rocket', 0, 0, 106, { turn: -45 })),
  bananas: drawing(96, 96, pic('banana', 0, 0, 94)),
});
