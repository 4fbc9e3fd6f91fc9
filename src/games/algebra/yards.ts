// The gardens of the algebra tiles, seen from above: a hedge behind the task, and room for what the child lays. With the right
// answer the tiles come into flower, in the colour of their hedge.
import { box, C, disc, drawing, pic, stroke } from '../../../drawing/kit';
import { rect } from '../../../drawing/shared/grounds';
import { lying, tray, worktop, yard } from '../../../drawing/shared/worktops';
import { css } from '../../widgets/colours';
import { WORKTOPS } from '../../widgets/worktops';
import { BED, SQUARE_BED } from './board';

const each = (count: number, draw: (i: number) => string) => Array.from({ length: count }, (_, i) => draw(i)).join('');

/** A flower from above: its petals, and its heart. */
const FLOWERS = {
  daisy: ['#FFFFFF', '#DCE6EF', C.sun],
  sunflower: ['#FFD23F', '#F0A51E', '#7A4B20'],
  cornflower: ['#5B8DEF', '#3C6BD0', '#E9F2FF'],
  poppy: ['#FF6B4A', '#DB4527', '#3B2A4A'],
  aster: ['#A974F0', '#8550CE', '#FFE27A'],
} as const;
type Flower = keyof typeof FLOWERS;

const flower = (name: Flower, x: number, y: number, size: number) => {
  const [petal, rim, heart] = FLOWERS[name];
  const petals = each(
    7,
    i =>
      `<ellipse cx="0" cy="-31" rx="15" ry="19" fill="${petal}" stroke="${rim}" stroke-width="3" transform="rotate(${(i * 360) / 7})"/>`,
  );
  return `<g transform="translate(${x} ${y}) scale(${size / 100})">${petals}${disc(0, 0, 17, heart)}</g>`;
};

/** Behind the task: bushes in two tones, with flowers at both sides of the card. */
const hedge = (name: Flower, [leaf, light]: readonly string[] = ['#3E9B4B', '#58B65C']) =>
  rect(0, 50, 960, 36, leaf) +
  each(25, i => disc(i * 40, 86, 24, leaf)) +
  each(24, i => disc(20 + i * 40, 70 + 10 * (i % 2), 13, light)) +
  [34, 112, 190, 262, 700, 774, 848, 924].map((x, i) => flower(name, x, i % 2 ? 72 : 88, i % 3 ? 36 : 44)).join('');
const REEDS = ['#2C8FB5', '#45A9CC'];

/** In the bed of a rectangle lies the heap on the left; the rest is sown. */
const bed = (name: 'wall-yard' | 'string-yard') =>
  tray(name, BED, 18) +
  each(60, i => disc(402 + 40 * (i % 10), 214 + 40 * Math.floor(i / 10), 6, css(WORKTOPS[name].tray.hollow)));

export const yards = {
  ...(Object.fromEntries(
    Object.keys(FLOWERS).map(name => [name, drawing(64, 64, flower(name as Flower, 0, 0, 62))]),
  ) as Record<Flower, ReturnType<typeof drawing>>),

  'cart-yard': yard('cart-yard', 'tiles', hedge('cornflower')),
  'paved-yard': yard('paved-yard', 'boards', hedge('poppy')),
  'sorting-yard': yard('sorting-yard', 'tiles', hedge('aster')),
  terrace: yard('terrace', 'grass', hedge('daisy', ['#3A8F47', '#4FAE4A'])),
  'pond-terrace': yard('pond-terrace', 'none', hedge('sunflower', REEDS)),
  'tree-terrace': yard('tree-terrace', 'boards', hedge('aster')),
  courtyard: yard('courtyard', 'grass', hedge('sunflower', ['#3A8F47', '#4FAE4A']), tray('courtyard', SQUARE_BED, 18)),
  'wall-yard': yard('wall-yard', 'tiles', hedge('poppy'), bed('wall-yard')),
  'string-yard': yard('string-yard', 'grass', hedge('daisy', ['#3A8F47', '#4FAE4A']), bed('string-yard')),

  /** Who finds x opens the safe. */
  'weigh-house': worktop('weigh-house', 'tiles'),
  safe: drawing(
    140,
    140,
    box(0, 0, 132, 132, 14, '#5B7694', '#3C5572', 7) +
      box(0, 0, 100, 100, 8, '#8FA1B8', '#5B7694', 4) +
      disc(0, 0, 28, '#C3D0DE', '#46566B', 5) +
      stroke('M0 -18V18M-18 0H18', '#46566B', 6),
  ),
  'open-safe': drawing(
    140,
    140,
    box(0, 0, 132, 132, 14, '#5B7694', '#3C5572', 7) +
      box(0, 0, 100, 100, 8, '#24303F') +
      [-28, -10, 8, 26].map((x, i) => disc(x, 34 - 12 * (i % 2), 12, C.sun, C.sunDark, 3)).join('') +
      pic('crown', 0, -6, 60),
  ),
  'search-house': worktop(
    'search-house',
    'tiles',
    lying(['footprints', 96, 100, 66, 90], ['footprints', 200, 84, 66, 80]),
  ),
  lens: drawing(101, 101, pic('magnifying-glass-tilted-left', 0, 0, 84)),
  door: drawing(156, 156, pic('door', 0, 0, 130)),
  found: drawing(130, 140, box(0, 0, 84, 128, 6, '#24303F') + pic('raccoon', 0, 24, 70)),
};
