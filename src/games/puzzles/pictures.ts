// The drawings of the number puzzles. Each picture has rays behind it, so that no two of its pieces are alike.
import { portrait } from '../../../drawing/friends';
import { KINDS } from '../../../drawing/friends/kinds';
import { pictures as all, C, type Drawing, disc, drawing, inOneColour, pic } from '../../../drawing/kit';
import { fade, ground } from '../../../drawing/shared/grounds';
import type { FriendName } from '../../widgets/friends/kinds';
import { SCENES, type Scene } from './scenes';

const SIZE = 450;
const RAYS = 16;
const GROUNDS: Record<Scene, readonly [light: string, dark: string]> = {
  tiger: ['#D9F0C9', '#BFE3A8'],
  parrot: ['#FFEFB8', '#FFE08A'],
  elephant: ['#CFEBF9', '#A9DBF3'],
  peacock: ['#FFE0CC', '#FFC9A8'],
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

export const pictures = all({
  ...(Object.fromEntries(SCENES.map(name => [name, scene(name)])) as Record<Scene, Drawing>),
  starry: ground(starry),
  /** The rocket points up. */
  spaceship: drawing(136, 136, pic('rocket', 0, 0, 106, { turn: -45 })),
  bananas: drawing(96, 96, pic('banana', 0, 0, 94)),
});
