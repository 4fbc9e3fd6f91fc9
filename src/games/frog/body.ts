// Draws the snake without its numbers: seven rows joined by bends, its neck and head above them, its tail at the last one.
import { PALETTE } from '../../colours';
import type { Rect } from '../../widgets/stage/screen';
import type { Surface } from '../../widgets/stage/surface';
import type { Row, Track } from './track';

const SKIN = { rim: 0xa8481c, fill: 0xf59a4a, scale: 0xfff3dc };
const RIM = 4;
/** The gaps between thin and between thick rows, in pixels. */
const GAP = { thin: 8, thick: 18 };
/** The distance from the outermost numbers to the edge of the snake, in pixels. */
const EDGE = 10;
/** The thickness of the bends and of the neck, in pixels. */
const BEND = 38;

/** Returns the area of the scale on which a number is. In thin rows the scales form one pale line. */
const scaleOf = ({ x, y, width, height, isThick }: Row): Rect =>
  isThick ? { x, y, width: width - 5, height: height - 28 } : { x, y, width: width + 1, height: height - 12 };

/** Draws the whole snake as one drawing: more than a hundred objects would be too slow on a cheap phone. */
export function drawBody(on: Surface<'frog'>, track: Track) {
  const { rows, head } = track;
  const [first] = rows;
  const last = rows[rows.length - 1];
  on.picture('tail', last.x + last.width / 2 + 30, last.y);
  const pen = on.add(on.scene.add.graphics());
  const draw = ({ x, y, width, height }: Rect, color: number, radius: number, rim = 0) =>
    pen
      .fillStyle(color)
      .fillRoundedRect(x - width / 2 - rim, y - height / 2 - rim, width + 2 * rim, height + 2 * rim, radius + rim);

  const [left, right] = [-1, 1].map(side => first.x + side * (first.width / 2 + EDGE - BEND / 2 + 6));
  const upright = (x: number, top: number, low: number) => ({ x, y: (top + low) / 2, width: BEND, height: low - top });
  const parts: Rect[] = [
    ...rows.map(row => ({
      ...row,
      width: row.width + 2 * EDGE,
      height: row.height - GAP[row.isThick ? 'thick' : 'thin'],
    })),
    ...rows.slice(1).map(({ y }, i) => upright(i % 2 ? left : right, rows[i].y, y)),
    upright(left, head.y - BEND / 2, first.y),
    { x: (left + head.x) / 2, y: head.y, width: head.x - left + BEND, height: BEND },
  ];
  const radius = ({ width, height }: Rect) => Math.min(width / 2, height / 2, 26);
  for (const part of parts) draw(part, SKIN.rim, radius(part), RIM);
  for (const part of parts) draw(part, SKIN.fill, radius(part));
  for (const number of track.numbers) {
    const tile = track.tileOf(number);
    const scale = scaleOf(tile);
    draw(scale, SKIN.scale, tile.isThick ? Math.min(scale.width, scale.height) / 2 : 0);
  }
  on.picture('snake-head', head.x, head.y);
}

/** Draws a yellow scale over that of a number. */
export function markScale(on: Surface, tile: Row) {
  const { x, y, width, height } = scaleOf(tile);
  on.rect(x, y, width, height, PALETTE.sun, width / 2).setStrokeStyle(4, PALETTE.sunDark);
}
