// Parts that several tiles have in common.
import { write } from '../../../drawing/figures';
import { portraits } from '../../../drawing/friends';
import { eyes } from '../../../drawing/friends/parts';
import { box, C, type Drawing, disc, each, shape, stroke } from '../../../drawing/kit';
import { FORMS, type FormName } from '../../../src/games/capacity/forms';
import { heightOf, level, type Shape, widthAt, widthOf } from '../../../src/games/capacity/water';
import { faces } from '../../../src/games/coins/faces';

/** Draws a picture from the game itself. `size` is its longer side. */
export const own = ({ svg, width, height }: Drawing, x: number, y: number, size: number, turn = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size / Math.max(width, height)})">${svg}</g>`;

export const bend = (d: string, color: string = C.bar) => stroke(d, color, 5);

/** Draws the character that holds the coins. It looks down at them. */
export const holder = (name: keyof typeof faces, x = 0, y = -9, size = 84) => {
  const scale = size / 240;
  return own(faces[name], x, y, size) + eyes(x, y - 18 * scale, 32 * scale, 25 * scale);
};

/** Draws a picture again and again, in rows and columns. */
export const rowsOf = (
  picture: Drawing,
  x: number,
  y: number,
  step: number,
  columns: number,
  rows: number,
  size = step * 0.9,
) =>
  each(columns * rows, i =>
    own(
      picture,
      x + step * ((i % columns) - (columns - 1) / 2),
      y + step * (Math.floor(i / columns) - (rows - 1) / 2),
      size,
    ),
  );

/** Draws scales with things on both plates, and who stands on them. The heavier side is down. */
export function scales(
  left: string,
  right: string,
  sign: '<' | '=' | '>',
  who = own(portraits['friend-panda'], 0, -8, 62),
) {
  const lean = { '<': -8, '=': 0, '>': 8 }[sign];
  const plate = (x: number, y: number, things: string) =>
    `${box(x, y, 40, 7, 3.5, C.sun, C.sunDark, 2)}<g transform="translate(${x} ${y - 3}) scale(.92)">${things}</g>`;
  return (
    shape('M-20 46Q0 14 20 46Z', C.bar) +
    stroke(`M-34 ${24 + lean}L34 ${24 - lean}`, C.bar, 6) +
    who +
    plate(-34, 22 + lean, left) +
    plate(34, 22 - lean, right) +
    disc(0, 28, 12, '#fff', C.bar, 3) +
    write(sign, 0, 28, 13, C.bar)
  );
}

/** Draws a picture that stands on the line y = 0. */
export const standing = (picture: Drawing, size: number, x = 0) =>
  own(picture, x, (-size * picture.height) / Math.max(picture.width, picture.height) / 2, size);

/** Draws a vessel that stands at `floor`. `full` is the share that the water fills. */
export function vessel(
  form: FormName,
  x: number,
  floor: number,
  high: number,
  full: number,
  colour: string = C.bar,
  water: string = C.water,
) {
  const { shape: profile, handle } = FORMS[form] as { shape: Shape; handle?: string };
  const scale = high / heightOf(profile);
  const outline = (to: number) => {
    const side = [...profile.filter(([height]) => height < to).map(([height]) => height), to].map(
      height => [(widthAt(profile, height) / 2) * scale, floor - height * scale] as const,
    );
    const left = side.map(([wide, y]) => `${(x - wide).toFixed(1)} ${y.toFixed(1)}`).reverse();
    return `M${[...left, ...side.map(([wide, y]) => `${(x + wide).toFixed(1)} ${y.toFixed(1)}`)].join('L')}`;
  };
  const edge = x + (widthOf(profile) / 2) * scale - 2;
  const grip =
    handle === 'side'
      ? stroke(
          `M${edge} ${floor - high * 0.72}q${high * 0.24} ${high * 0.02} ${high * 0.14} ${high * 0.22}t${-high * 0.16} ${high * 0.2}`,
          colour,
          3.5,
        )
      : '';
  return `${grip}<path d="${outline(heightOf(profile))}Z" fill="#F2FAFF"/><path d="${outline(level(profile, full))}Z" fill="${water}"/>${stroke(outline(heightOf(profile)), colour, 3.5)}`;
}
