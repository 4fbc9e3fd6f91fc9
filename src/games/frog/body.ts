// Draws the snake without its numbers: seven rows joined by bends, its neck and head above them, its tail at the last one.
import { PALETTE } from '../../colours';
import type { Rect } from '../../widgets/stage/screen';
import type { Surface } from '../../widgets/stage/surface';
import type { Row, Track } from './track';

/** The colours of the snake. The thin rows, which the question is not about, are calmer: `far`, with numbers in `farInk`. */
export const SKIN = { rim: 0xa8481c, fill: 0xf59a4a, scale: 0xfff3dc, far: 0xffc48a, farInk: 0x8f3a12 };
const RIM = 4;
/** The distance from the outermost numbers to the edge of the snake, in pixels. */
const EDGE = 12;
/** The radius of the bends, in pixels. */
const BEND = 32;
/** The height of the neck, in pixels. */
const NECK = 46;

/** Returns the area of the scale on which a number is. In thin rows the scales form one pale line. */
const scaleOf = ({ x, y, width, height, isThick }: Row): Rect =>
  isThick ? { x, y, width: width - 5, height: height - 18 } : { x, y, width: width + 1, height: height - 11 };

/** Draws the whole snake as one drawing: more than a hundred objects would be too slow on a cheap phone. */
export function drawBody(on: Surface<'frog'>, track: Track) {
  const { rows, head } = track;
  const [first] = rows;
  const last = rows[rows.length - 1];
  on.picture('tail', last.x + last.width / 2 + 30, last.y);
  const pen = on.add(on.scene.add.graphics());
  const draw = (left: number, top: number, right: number, low: number, color: number, radius = 0) =>
    pen.fillStyle(color).fillRoundedRect(left, top, right - left, low - top, radius);

  const [left, right] = [-1, 1].map(side => first.x + side * (first.width / 2 + EDGE));
  // The upper edges of the neck and of all rows, and the lower edge of the last row.
  const tops = rows.map(({ y, height }) => y - height / 2);
  const edges = [tops[0] - NECK, ...tops, last.y + last.height / 2];
  for (const [rim, color] of [
    [RIM, SKIN.rim],
    [0, SKIN.fill],
  ]) {
    const part = (from: number, top: number, to: number, low: number, radius?: number) =>
      draw(from - rim, top - rim, to + rim, low + rim, color, radius && radius + rim);
    part(left + BEND, edges[0], head.x, edges[1]);
    part(left + BEND, edges[1], right - BEND, edges[rows.length + 1]);
    // Each bend joins two rows, at the left and at the right side in turn.
    for (const [i, top] of edges.slice(0, -1).entries()) {
      const low = edges[i + 2] ?? edges[i + 1];
      const radius = Math.min(BEND, (low - top) / 2);
      if (i % 2) part(right - 2 * BEND, top, right, low, radius);
      else part(left, top, left + 2 * BEND, low, radius);
    }
  }
  // Lines between the rows. They end before the bends.
  for (const [i, y] of tops.entries()) {
    const from = left + (i % 2 ? BEND / 2 : 1.5 * BEND);
    const to = i ? right - (i % 2 ? 1.5 * BEND : BEND / 2) : head.x;
    draw(from, y - RIM, to, y + RIM, SKIN.rim, RIM);
  }
  for (const number of track.numbers) {
    const tile = track.tileOf(number);
    const { x, y, width, height } = scaleOf(tile);
    const radius = tile.isThick ? Math.min(width, height) / 2 : 0;
    draw(x - width / 2, y - height / 2, x + width / 2, y + height / 2, tile.isThick ? SKIN.scale : SKIN.far, radius);
  }
  on.picture('snake-head', head.x, head.y);
}

/** Draws a yellow scale over that of a number. */
export function markScale(on: Surface, tile: Row) {
  const { x, y, width, height } = scaleOf(tile);
  on.rect(x, y, width, height, PALETTE.sun, Math.min(width, height) / 2).setStrokeStyle(4, PALETTE.sunDark);
}
