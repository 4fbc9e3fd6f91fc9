// Protractors, a ruler and a watering can, which several families show.
import { ray } from '../src/maths/plane';
import { RULER } from '../src/widgets/angles/tools';
import { write } from './figures';
import { box, C, type Drawing, disc, drawing, stroke } from './kit';

/** The colours of a protractor's two scales: the one that begins on the right, then the one that begins on the left. */
const SCALES = ['#A9E1FA', C.sun];

/** Returns a point of a circle around (0, 0). */
const at = (degrees: number, radius: number) => {
  const { x, y } = ray({ x: 0, y: 0 }, degrees, radius);
  return [x, y].map(place => place.toFixed(2));
};
const mark = (degrees: number, from: number, to: number) => `M${at(degrees, from)}L${at(degrees, to)}`;
const steps = (count: number, step: number) => Array.from({ length: count }, (_, i) => i * step);

const ring = (radius: number, inner: number, half: boolean) => {
  const [end, way] = half ? [180, 0] : [359.99, 1];
  return `M${at(0, radius)}A${radius} ${radius} 0 ${way} 0 ${at(end, radius)}L${at(end, inner)}A${inner} ${inner} 0 ${way} 1 ${at(0, inner)}Z`;
};

const PLASTIC = { fill: '#0F2F52', rim: '#A9E1FA' };
/** The height of the strip below a protractor's base line, in pixels. */
const FOOT = 24;

/** Draws a half protractor of clear plastic, from 0 to 180 degrees in both directions. */
export function protractor(radius: number): Drawing {
  const inner = radius * 0.66;
  const marks = steps(181, 1).map(d => mark(d, radius - 3, radius - (d % 10 ? (d % 5 ? 9 : 15) : 20)));
  const numbers = steps(19, 10).flatMap(d =>
    [d, 180 - d].map((value, scale) => {
      const [x, y] = at(d, radius - (scale ? 36 : 76)).map(Number);
      // 0 and 180 stand higher than their marks, clear of the base line.
      return write(value, x, d % 180 ? y : y - 12, 15, SCALES[scale]);
    }),
  );
  const base = `M${-radius} 0H${radius}V${FOOT}H${-radius}Z`;
  const face =
    `<path d="${ring(radius, inner, true)}${base}" fill="${PLASTIC.fill}" fill-opacity=".45"/>` +
    stroke(`${ring(radius, inner, true)}${base}M${-inner} 0H${inner}`, PLASTIC.rim, 3) +
    stroke(marks.join(''), '#fff', 1.6) +
    numbers.join('');
  const height = radius + FOOT + 4;
  return drawing(2 * radius + 6, height, `<g transform="translate(0 ${height / 2 - FOOT - 2})">${face}</g>`);
}

/** Draws a full protractor, for angles of more than 180 degrees. */
export function roundProtractor(radius: number): Drawing {
  const inner = radius * 0.66;
  const marks = steps(72, 5).map(d => mark(d, radius - 2, radius - (d % 10 ? 8 : 14)));
  const numbers = steps(12, 30).map(d => {
    const [x, y] = at(d, radius - 34).map(Number);
    return write(d, x, y, 16, '#fff');
  });
  return drawing(
    2 * radius + 6,
    2 * radius + 6,
    `<path d="${ring(radius, inner, false)}" fill="${PLASTIC.fill}" fill-opacity=".45"/>` +
      disc(0, 0, radius, 'none', PLASTIC.rim, 3) +
      disc(0, 0, inner, 'none', PLASTIC.rim, 3) +
      stroke(marks.join(''), '#fff', 2) +
      numbers.join(''),
  );
}

const cm = (count: number) => count * RULER.centimetre;
export const ruler = drawing(
  RULER.width,
  46,
  `<g transform="translate(${-cm(6)} -21)">` +
    box(cm(6), 21, cm(12) + 20, 42, 6, C.sun, C.sunDark, 3) +
    stroke(
      steps(121, 1)
        .map(mm => `M${cm(mm) / 10} 2V${mm % 10 ? (mm % 5 ? 7 : 11) : 15}`)
        .join(''),
      C.sunInk,
      1.4,
    ) +
    steps(13, 1)
      .map(number => write(number, cm(number), 28, 13, C.sunInk))
      .join('') +
    '</g>',
);

/** A watering can with its spout at the left. */
export const wateringCan =
  stroke('M30 -26Q86 -30 70 30', '#3C9A3F', 14) +
  `<path d="M-34 10L-86 -40L-74 -52L-22 -16Z" fill="#7CCB5F"/>` +
  `<path d="M-98 -34L-72 -62L-62 -52L-88 -24Z" fill="#3C9A3F"/>` +
  box(8, 20, 92, 88, 12, '#7CCB5F') +
  box(8, -24, 92, 14, 5, '#3C9A3F');
