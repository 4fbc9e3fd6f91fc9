// The gardens of the algebra tiles, seen from above: a hedge behind the task, and room for what the child lays. With the right
// answer the tiles come into flower, in the colour of their hedge.
import { C, cloud, disc, drawing, stroke } from '../../../drawing/kit';
import { fade, ground, hills, rect } from '../../../drawing/shared/grounds';
import { tray, yard } from '../../../drawing/shared/worktops';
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

/** What is weighed is seen from the side: a meadow under a wide sky, and the strip in front. */
const meadow = (
  name: 'weigh-house' | 'search-house',
  bloom: Flower,
  [high, low]: readonly string[],
  [far, near]: readonly string[],
  ...lights: readonly string[]
) => {
  const plants = [24, 76, 122, 190, 250, 330, 402, 470, 560, 640, 716, 784, 850, 932].map((x, i) => {
    const y = 400 - 14 * (i % 3);
    return stroke(`M${x} 448V${y}`, '#4E8F4A', 5) + flower(bloom, x, y, i % 2 ? 32 : 40);
  });
  const front =
    rect(0, 448, 960, 92, css(WORKTOPS[name].top.front)) + rect(0, 442, 960, 6, css(WORKTOPS[name].top.grain));
  return ground(
    fade(high, low) +
      lights.join('') +
      cloud(90, 116, 110) +
      cloud(800, 96, 90) +
      hills(300, far, near) +
      plants.join('') +
      front,
  );
};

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

  'weigh-house': meadow('weigh-house', 'sunflower', ['#A9E1FA', '#D9F3FD'], ['#9BD977', '#7CC45A']),
  'search-house': meadow(
    'search-house',
    'aster',
    ['#B99AF0', '#F7C9D8'],
    ['#8FB98A', '#6E9F74'],
    disc(860, 150, 38, '#FFF0B8'),
  ),
};
