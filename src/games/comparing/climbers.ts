// The drawings of the steps that a boy climbs: up to an apple in an orchard, or down over stumps to a boat.
import { box, C, cloud, type Drawing, disc, drawing, pic, stroke } from '../../../drawing/kit';
import { fade, ground, hills, rect, ripple } from '../../../drawing/shared/grounds';
import { table } from '../../../drawing/shared/places';

const SKIN = '#BB806E';
const ARMS = {
  stands: 'M-14 8L-28 26M14 8L28 26',
  leaps: 'M-14 6L-32 -20M14 6L32 -20',
  sad: 'M-14 8L-22 34M14 8L22 34',
};
const LEGS = { stands: 'M-9 34V52M9 34V52', leaps: 'M-9 34L-22 46M9 34L20 48', sad: 'M-9 34V52M9 34V52' };
type Pose = keyof typeof ARMS;

/** A child stands with its arms down, leaps or waves with its arms up, or hangs its head. */
const child = (face: string, pose: Pose, shirt: string) =>
  drawing(
    112,
    152,
    `<g transform="scale(1.3)">${
      stroke(ARMS[pose], SKIN, 9) +
      stroke(LEGS[pose], '#2F5D9E', 12) +
      box(0, 18, 36, 42, 12, shirt) +
      (pose === 'sad' ? pic(face, 0, -22, 56, { turn: 14 }) : pic(face, 0, -28, 56))
    }</g>`,
  );
/** One climbs up, the other one comes down. */
const boys = <Way extends string>(way: Way, shirt: string) =>
  Object.fromEntries(
    Object.keys(ARMS).map(pose => [`boy-${way}-${pose}`, child('boy-medium', pose as Pose, shirt)]),
  ) as Record<`boy-${Way}-${Pose}`, Drawing>;

/** The sawn top of a post. */
const postTop = drawing(
  124,
  40,
  `<ellipse cx="0" cy="3" rx="60" ry="15" fill="${C.woodDark}"/><ellipse cx="0" cy="0" rx="56" ry="13" fill="#F0CD9C"/><ellipse cx="0" cy="0" rx="34" ry="7" fill="none" stroke="${C.wood}" stroke-width="4"/>`,
);

/** From the tree on the right one branch reaches into the open sky: there the apple hangs alone. */
const climb =
  fade(C.skyTop, C.skyLow) +
  cloud(150, 120, 110) +
  cloud(470, 96, 90) +
  hills(300) +
  `<path d="M960 440H904Q930 320 926 150H960Z" fill="${C.woodDark}"/>` +
  stroke('M940 190Q890 136 838 108', C.woodDark, 15) +
  disc(946, 84, 74, C.leaf) +
  disc(884, 62, 40, C.leaf) +
  disc(956, 200, 40, C.leaf) +
  disc(934, 70, 40, C.leafLight) +
  pic('blossom', 790, 408, 34) +
  table;

/** A cliff, the open water, and sand in front where the numbers lie. */
const crossing =
  fade(C.skyTop, C.skyLow) +
  cloud(420, 104, 110) +
  cloud(700, 130, 80) +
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

const splash = drawing(
  140,
  80,
  [-52, -28, 0, 28, 52]
    .map((x, i) =>
      stroke(`M${x * 0.5} 30Q${x * 0.7} ${[6, -14, -24, -14, 6][i]} ${x} ${[4, -20, -30, -20, 4][i]}`, '#fff', 9),
    )
    .join(''),
);

const animal = (name: string, size: number) => drawing(size, size, pic(name, 0, 0, size, { flip: true }));

export const climbers = {
  climb: ground(climb),
  crossing: ground(crossing),
  ...boys('up', '#F4575B'),
  ...boys('down', '#FF8A2B'),
  'friend-up': animal('hedgehog', 74),
  'friend-down': animal('dog', 78),
  'girl-waves': child('girl-medium', 'leaps', '#9D6DE6'),
  'post-top': postTop,
  apple: drawing(104, 104, pic('red-apple', 0, 0, 104)),
  boat,
  splash,
};
