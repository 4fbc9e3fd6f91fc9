// Trims a picture to what is drawn in it, so that a game can stand it on a floor, lay it along a ruler, or show it to scale.
import { Resvg } from '@resvg/resvg-js';
import { type Drawing, drawing, type PicOptions, pic } from './kit';

/** The size in pixels of the page on which drawings are measured. */
const PAGE = 400;

/** Returns the box that a drawing really fills, seen from its middle (0, 0). */
export function inkOf(svg: string) {
  const half = PAGE / 2;
  const page = `<svg xmlns="http://www.w3.org/2000/svg" width="${PAGE}" height="${PAGE}"><g transform="translate(${half} ${half})">${svg}</g></svg>`;
  const ink = new Resvg(page).getBBox();
  if (!ink) throw new Error('Nothing is drawn');
  const { x, y, width, height } = ink;
  return { left: x - half, top: y - half, width, height };
}

/** Returns a drawing without the empty space around it. Its longer side is `size` pixels. */
export function trimmed(svg: string, size: number): Drawing {
  const { left, top, width, height } = inkOf(svg);
  const scale = size / Math.max(width, height);
  const [x, y] = [-left - width / 2, -top - height / 2];
  return drawing(
    Math.ceil(width * scale),
    Math.ceil(height * scale),
    `<g transform="scale(${scale}) translate(${x} ${y})">${svg}</g>`,
  );
}

/** Draws a thing without empty space around it. `turn`, in degrees, sets upright what is slanted in the icon set. */
export const trimmedPic = (name: string, size: number, turn = 0, look: PicOptions = {}) =>
  trimmed(pic(name, 0, 0, 200, { ...look, turn }), size);
