// The drawings of ships, whales, lorries and dachshunds. Each has two ends, drawn around the spot where the load ends, and a
// middle that is stretched.
import { bust } from '../../../drawing/friends';
import { box, C, disc, drawing, each, pic, shape, stroke } from '../../../drawing/kit';

/** The distance from the back down to the water or road. */
const DEPTH = 48;

const end = (...svg: readonly string[]) => drawing(260, 300, svg.join(''));
/** Draws a middle from horizontal bands, so that it can be stretched. */
const middle = (...bands: readonly (readonly [from: number, to: number, color: string])[]) =>
  drawing(40, 2 * DEPTH, bands.map(([from, to, color]) => box(0, (from + to) / 2, 40, to - from, 0, color)).join(''));
/** Draws an eye: open, or closed with joy. */
const eye = (x: number, y: number, r: number, isGlad: boolean, lid = '#fff') =>
  isGlad
    ? stroke(`M${x - r} ${y + 2}q${r} ${-1.4 * r} ${2 * r} 0`, lid, 5)
    : disc(x, y, r, '#fff') + disc(x + r * 0.3, y, r * 0.55, C.ink);
/** Draws what shows the joy of a vehicle. It rises from (0, 0). */
const joy = (...svg: readonly string[]) => drawing(260, 260, `<g transform="translate(0 130)">${svg.join('')}</g>`);

const foam = (x: number) => stroke(`M${x - 34} 46q8-9 17 0t17 0 17 0 17 0`, '#fff', 6);
const burst = (x: number, y: number, r: number, color: string) =>
  stroke(
    each(10, i => {
      const [across, up] = [Math.sin((i * Math.PI) / 5), Math.cos((i * Math.PI) / 5)];
      return `M${x + 0.35 * r * across} ${y - 0.35 * r * up}L${x + r * across} ${y - r * up}`;
    }),
    color,
    0.17 * r,
  ) + disc(x, y, 0.16 * r, '#fff');
const wheel = (x: number) => disc(x, 30, 19, '#1C2430') + disc(x, 30, 8, '#C9D6E4');
const paw = (x: number) => box(x, 33, 17, 30, 8, '#8A4F2B') + box(x + 4, 43, 25, 11, 5, '#5C3117');

const RED = '#D9434A';
const WHALE = { skin: '#245C99', belly: '#D9EEFA' };
const CAB = '#17756C';
const DOG = { skin: '#A5663A', dark: '#5C3117' };

const FOUNTAIN = 'M0 -13V-160M0 -150Q-4 -194 -22 -186Q-36 -178 -36 -130M0 -150Q4 -194 22 -186Q36 -178 36 -130';
const whale = (isGlad: boolean) =>
  end(
    shape('M-8 0C6 -44 74 -46 84 0C88 32 54 48 20 48H-8Z', WHALE.skin),
    shape('M-8 32H40Q60 30 80 20Q70 48 20 48H-8Z', WHALE.belly),
    isGlad ? shape('M44 12Q64 16 82 4Q80 30 60 30Q46 28 44 12Z', '#8C2340') : stroke('M48 18Q64 20 80 8', '#fff', 4),
    eye(48, -8, 10, isGlad) + shape('M-6 22Q8 24 14 42Q-10 40 -6 22Z', '#17436F') + foam(40),
  );

/** Draws the front of the lorry, with a monkey at the wheel. */
const lorry = (isGlad: boolean) =>
  end(
    isGlad ? shape('M70 -12L112 -32Q132 -4 112 22L70 -2Z', '#FFF3B0') : '',
    wheel(-42) + box(20, 8, 60, 16, 3, '#2B3746'),
    shape('M5 16V-72Q5 -82 15 -82H44Q52 -82 55 -74L66 -36Q70 -32 70 -24V16Z', CAB),
    shape('M14 -72H42Q46 -72 48 -66L57 -30H14Z', '#D9F1FF') +
      `<g transform="translate(33 -48) scale(0.44)">${bust('monkey', isGlad ? 'laughs' : 'waits')}</g>`,
    stroke('M16 -16H28', '#fff', 5) + box(66, -8, 10, 16, 4, C.sun) + box(68, 13, 12, 10, 3, '#C9D6E4') + wheel(42),
  );

/** Draws the head of the dachshund. When it is glad its ears fly; when it is tired it pants. */
const dachshund = (isGlad: boolean, isTired = false) =>
  end(
    paw(-32) + paw(-4) + shape('M-8 0Q8 -4 12 -44L48 -30Q44 34 6 36L-8 34Z', DOG.skin),
    stroke('M11 -12L44 -4', '#E5508F', 9),
    isGlad || isTired ? shape('M60 -36H80Q82 -6 71 -6T60 -36Z', '#F2778F') : '',
    isTired
      ? [
          [76, -84],
          [98, -78],
          [58, -96],
        ]
          .map(([x, y]) => shape(`M${x} ${y - 14}q16 22 0 22t0 -22`, '#E3F6FF'))
          .join('')
      : '',
    shape('M10 -44Q12 -76 40 -74Q56 -72 62 -58L88 -48Q94 -36 82 -32Q50 -24 30 -28Q12 -30 10 -44Z', DOG.skin),
    disc(89, -46, 8, '#1C1C1C') + eye(50, -54, 8, isGlad, C.ink) + stroke('M62 -38Q72 -34 82 -38', DOG.dark, 4),
    isGlad
      ? shape('M33 -62Q42 -73 38 -95Q32 -113 21 -109Q10 -102 14 -80Q18 -64 25 -58Z', DOG.dark)
      : shape('M18 -70Q36 -66 34 -40Q32 -14 18 -14Q2 -16 4 -42Q6 -66 18 -70Z', DOG.dark),
  );

export const vehicles = {
  'ship-rear': end(
    shape('M6 0H-52Q-50 30 -34 48H6Z', RED) + box(-23, 5, 58, 10, 0, '#fff'),
    box(-34, -94, 18, 34, 3, RED) + box(-34, -92, 18, 9, 0, '#fff'),
    box(-27, -38, 42, 78, 6, '#fff') +
      [-60, -36].map(y => box(-26, y, 28, 13, 4, C.bar)).join('') +
      disc(-26, -14, 6, C.bar),
    foam(-20),
  ),
  'ship-middle': middle([0, 10, '#fff'], [10, 48, RED]),
  'ship-front': end(
    shape('M-6 0H20L62 -16Q56 30 30 48H-6Z', RED) + shape('M-6 0H20L62 -16L60 -4L20 10H-6Z', '#fff'),
    disc(26, 22, 6, '#fff') + stroke('M26 26V38M18 34Q26 42 34 34', '#fff', 4) + foam(18),
  ),
  'ship-joy': joy(
    stroke('M0 -6Q-4 -70 0 -120M-6 -6Q-30 -60 -62 -84M6 -6Q30 -60 62 -196', '#fff', 4, 'stroke-dasharray="2 12"'),
    burst(-6, -150, 56, '#FF5C8A') + burst(-78, -96, 38, '#FFC83D') + burst(78, -216, 40, '#7A4FC4'),
  ),

  'whale-rear': end(
    shape('M8 0C-18 0 -26 -14 -30 -36H-48C-50 16 -26 48 8 48Z', WHALE.skin) +
      shape('M8 32H-26Q-12 48 8 48Z', WHALE.belly),
    shape('M-39 -30Q-66 -26 -72 -54Q-48 -60 -39 -44Q-30 -60 -6 -54Q-12 -26 -39 -30Z', WHALE.skin) + foam(-10),
  ),
  'whale-middle': middle([0, 32, WHALE.skin], [32, 48, WHALE.belly]),
  'whale-front': whale(false),
  'whale-glad': whale(true),
  /** An octopus that rides on the whale's fountain. */
  'whale-joy': joy(stroke(FOUNTAIN, '#fff', 26) + stroke(FOUNTAIN, C.waterLight, 13), pic('octopus', 0, -204, 84)),

  'lorry-rear': end(box(0, 8, 22, 16, 4, '#2B3746') + box(-9, 8, 6, 10, 2, C.red) + wheel(26)),
  'lorry-middle': middle([0, 15, '#2B3746']),
  'lorry-front': lorry(false),
  'lorry-glad': lorry(true),
  /** The lorry's horn. */
  'lorry-joy': joy(pic('postal-horn', 6, -44, 88), stroke('M64 -62Q78 -46 64 -30M84 -78Q110 -46 84 -14', '#fff', 9)),

  'dachshund-rear': end(
    stroke('M4 10Q-22 2 -30 -34', DOG.skin, 12) +
      shape('M10 0Q-14 0 -14 18Q-14 36 10 36Z', DOG.skin) +
      paw(4) +
      paw(34),
  ),
  'dachshund-middle': middle([0, 28, DOG.skin], [28, 34, DOG.dark]),
  'dachshund-front': dachshund(false),
  'dachshund-glad': dachshund(true),
  'dachshund-tired': dachshund(false, true),
  'dachshund-joy': joy(pic('bone', 0, -30, 66)),
  /** The belly that hangs when the load is heavy. */
  'dachshund-belly': drawing(400, 60, shape('M-196 -30H196Q150 30 0 30T-196 -30Z', DOG.skin)),
};
