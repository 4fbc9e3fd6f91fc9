// Cuts a picture to its ink, so that a game can stand it on a floor, lay it along a ruler, or draw it to scale.
import { Resvg } from '@resvg/resvg-js';
import { type Drawing, drawing, pic } from './kit';

const ROOM = 400;

/** Where a drawing round (0, 0) has its ink. */
export function inkOf(svg: string) {
  const half = ROOM / 2;
  const page = `<svg xmlns="http://www.w3.org/2000/svg" width="${ROOM}" height="${ROOM}"><g transform="translate(${half} ${half})">${svg}</g></svg>`;
  const ink = new Resvg(page).getBBox();
  if (!ink) throw new Error('Nothing is drawn');
  const { x, y, width, height } = ink;
  return { left: x - half, top: y - half, width, height };
}

/** A drawing round (0, 0) without the empty space about it, `size` along its longer side. */
export function cut(svg: string, size: number): Drawing {
  const { left, top, width, height } = inkOf(svg);
  const scale = size / Math.max(width, height);
  const [x, y] = [-left - width / 2, -top - height / 2];
  return drawing(
    Math.ceil(width * scale),
    Math.ceil(height * scale),
    `<g transform="scale(${scale}) translate(${x} ${y})">${svg}</g>`,
  );
}

/** A thing by itself; `turn` is in degrees, as slanting things are to stand or to lie. */
export const thing = (name: string, size: number, turn = 0, look: Parameters<typeof pic>[4] = {}) =>
  cut(pic(name, 0, 0, 200, { ...look, turn }), size);
