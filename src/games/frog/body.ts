// Draws the snake without its numbers: seven rows joined by bends, its neck and head above them, its tail at the last one.
import type { Rect } from '../../widgets/stage/screen';
import type { Surface } from '../../widgets/stage/surface';
import type { Track } from './track';

const SKIN = { rim: 0xa8481c, fill: 0xf59a4a };
const RIM = 4;
/** The gaps between thin and between thick rows, in pixels. */
const GAP = { thin: 8, thick: 18 };
/** The distance from the outermost numbers to the edge of the snake, in pixels. */
const EDGE = 10;
/** The thickness of the bends and of the neck, in pixels. */
const BEND = 38;

export function drawBody(on: Surface<'frog'>, { rows, head }: Track) {
  const [first] = rows;
  const last = rows[rows.length - 1];
  const [left, right] = [-1, 1].map(side => first.x + side * (first.width / 2 + EDGE - BEND / 2 + 6));
  const upright = (x: number, top: number, low: number): Rect => ({
    x,
    y: (top + low) / 2,
    width: BEND,
    height: low - top,
  });
  const parts = [
    ...rows.map(row => ({
      ...row,
      width: row.width + 2 * EDGE,
      height: row.height - GAP[row.isThick ? 'thick' : 'thin'],
    })),
    ...rows.slice(1).map(({ y }, i) => upright(i % 2 ? left : right, rows[i].y, y)),
    upright(left, head.y - BEND / 2, first.y),
    { x: (left + head.x) / 2, y: head.y, width: head.x - left + BEND, height: BEND },
  ];
  on.picture('tail', last.x + last.width / 2 + 30, last.y);
  for (const [color, rim] of [
    [SKIN.rim, RIM],
    [SKIN.fill, 0],
  ])
    for (const { x, y, width, height } of parts) {
      const thick = Math.min(width, height);
      on.rect(x, y, width + 2 * rim, height + 2 * rim, color, Math.min(thick / 2, 26) + rim);
    }
  on.picture('snake-head', head.x, head.y);
}
