// The drawings of the games with the frog on the snake.
import { portrait } from '../../../drawing/friends';
import type { FriendMood } from '../../../drawing/friends/parts';
import { box, C, disc, drawing, pictures as drawn, each, oval, pic, shape, sign, stroke } from '../../../drawing/kit';
import { fade, ground, pool, reeds } from '../../../drawing/shared/grounds';
import { css } from '../../colours';
import type { FriendName } from '../../widgets/friends/kinds';
import { SKIN } from './body';

const flower = (x: number, y: number, petals: string) =>
  each(5, i => disc(x + 8 * Math.sin(1.257 * i), y - 8 * Math.cos(1.257 * i), 6, petals)) + disc(x, y, 5, C.sun);
const FLOWERS = [
  [80, 492],
  [350, 500],
  [610, 490],
  [810, 522],
  [934, 524],
  [932, 372],
] as const;
/** Draws hills under a sky, and in front of them a ground on which a green frog is easy to see. */
const floor = (far: string, near: string, color: string, petals: string) =>
  ground(
    fade('#BFE6FA', '#EAF7FD') +
      shape('M0 150Q240 96 480 140T820 128Q900 118 960 142V540H0Z', far) +
      shape('M0 178Q300 140 620 182Q800 204 960 168V540H0Z', near) +
      shape('M0 216Q260 196 520 214T960 208V540H0Z', color) +
      FLOWERS.map(([x, y]) => flower(x, y, petals)).join(''),
  );

const [RIM, FILL] = [SKIN.rim, SKIN.fill].map(css);

/** The snake's head without its eyes, which the games add. */
const head =
  stroke('M60 6H84L98 -6M84 6L98 18', '#F92F60', 7) +
  `<path d="M-70 -30Q-30 -52 14 -46Q76 -38 76 2Q76 44 10 46Q-34 48 -70 30Z" fill="${FILL}" stroke="${RIM}" stroke-width="5"/>` +
  stroke('M18 26Q46 32 66 12', RIM, 5) +
  disc(60, -12, 3.5, RIM);

/** Draws the frog from the side, so that it shows which way it looks. A number fits on its belly. */
const frog = (mood: FriendMood) =>
  oval(-30, 12, 19, 22, '#43A02E') +
  stroke('M-36 34H-14M16 22L20 34H32', '#43A02E', 9) +
  oval(-2, 8, 38, 26, '#6CCB4A') +
  oval(24, -18, 27, 21, '#6CCB4A') +
  [12, 36].map(x => disc(x, -34, 14, '#6CCB4A')).join('') +
  (mood === 'laughs'
    ? [12, 36].map(x => stroke(`M${x - 7} -31q7 -10 14 0`, '#1C1C1C', 4)).join('') +
      shape('M6 -16H47Q45 3 27 3Q9 3 6 -16Z', '#8C2340') +
      oval(27, -2, 9, 4, '#F78CA6')
    : [12, 36].map(x => disc(x, -35, 10, '#fff') + disc(x + 2.5, -34, 6, '#1C1C1C')).join('') +
      stroke('M7 -15Q27 -2 46 -15', '#2B5E22', 4)) +
  oval(-1, 9, 33, 16, '#EAF7C4');

const animal = (name: FriendName, x: number, y: number, size: number, alpha = 1) =>
  `<g transform="translate(${x} ${y}) scale(${size / 110})" opacity="${alpha}">${portrait(name, 'waits')}</g>`;

/** Draws a mouse and an elephant. The one that is asked for stands in the light. */
const animals = (asked: 'mouse' | 'elephant') =>
  box(0, 0, 176, 112, 20, C.paper, C.line, 3) +
  box(asked === 'mouse' ? -52 : 28, 0, asked === 'mouse' ? 62 : 108, 100, 16, C.sunPale, C.sun, 4) +
  animal('mouse', -52, 14, 48, asked === 'mouse' ? 1 : 0.35) +
  animal('elephant', 28, 6, 84, asked === 'elephant' ? 1 : 0.35);

export const pictures = drawn({
  sand: floor('#F9EBC9', '#F6E3B6', '#F2DCA6', '#FFFFFF'),
  lavender: floor('#C3D8F5', '#CDBDF3', '#D9C7F7', '#FFFFFF'),
  fly: drawing(64, 64, pic('fly', 0, 0, 60)),
  'snake-head': drawing(140, 70, `<g transform="scale(.66)">${head}</g>`),
  tail: drawing(100, 70, stroke('M-36 6h46q20 0 24-26', RIM, 18)),
  'lily-pond': drawing(
    312,
    304,
    pool(0, 30, 152, 96) +
      reeds(-96, -24) +
      reeds(104, -20) +
      // The dice lie on leaves.
      [-46, 58].map(x => oval(x, 80, 58, 27, '#2C8A3B') + oval(x, 77, 57, 26, C.leaf)).join('') +
      pic('lotus', 120, 52, 36),
  ),
  /** The frog sits on it, and the tick lies in front of it. */
  rock: drawing(
    204,
    158,
    shape('M-98 80Q-104 10 -84 -34Q-70 -66 -30 -68H52Q86 -66 102 -40V80Z', '#8E8AA3') +
      shape('M-84 -34Q-70 -66 -30 -68H52Q86 -66 102 -40Q96 -22 60 -24Q20 -8 -24 -22Q-62 -12 -84 -34Z', '#B9B5CB') +
      stroke('M-72 16L-58 34L-66 58M84 6L74 22', '#736F8A', 5) +
      oval(-62, -42, 14, 6, '#7CC45A') +
      oval(76, -44, 16, 7, '#7CC45A'),
  ),
  die: drawing(48, 48, pic('game-die', 0, 0, 48)),
  'die-sign': drawing(
    48,
    48,
    box(0, 0, 42, 42, 11, C.paper, '#3B6FB5', 3) + stroke('M-9 -5H9M0 -14V4M-9 12H9', C.ink, 4),
  ),
  /** A die with an empty face, on which the games write. */
  thrown: drawing(
    100,
    104,
    box(0, 6, 94, 90, 22, '#8FB4E8', '#3B6FB5', 4) + box(0, -3, 94, 92, 22, C.paper, '#3B6FB5', 4),
  ),
  elephant: drawing(90, 72, animal('elephant', 0, 2, 70)),
  mouse: drawing(56, 48, animal('mouse', 0, 2, 42)),
  ladybird: drawing(36, 36, pic('lady-beetle', 0, 0, 34)),
  frog: drawing(168, 160, `<g transform="translate(0 8) scale(1.6)">${frog('waits')}</g>`),
  'frog-glad': drawing(168, 160, `<g transform="translate(0 8) scale(1.6)">${frog('laughs')}</g>`),
  smaller: drawing(176, 112, animals('mouse')),
  greater: drawing(176, 112, animals('elephant')),
  'turn-frog': drawing(
    132,
    96,
    box(0, 0, 132, 96, 48, C.sun, C.sunDark) +
      `<g transform="translate(-28 4) scale(.5)">${frog('waits')}</g><g transform="translate(30 0)">${sign.again(22, C.sunInk)}</g>`,
  ),
});
