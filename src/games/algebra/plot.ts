// The board for a rectangle of tiles: places along two sides, and an empty area between them.
import { enliven } from '../../widgets/stage/life';
import type { Rect } from '../../widgets/stage/screen';
import type { Surface } from '../../widgets/stage/surface';
import { gridOf, largestUnit, reach } from './board';
import { type Polynomial, tilesOf, write } from './polynomial';

/** The guards of the blocks. They stand wherever nothing has been laid yet. */
export const GUARDS = ['slime', 'ghost'] as const;

/** The distance between the sides and the area, in pixels. */
const GAP = 14;

/** Draws outlines of blocks along an empty side. In the middle, a card says how long the side is, or asks for it. */
function ghosts(on: Surface, { x, y, width, height }: Rect, words: string, size: number) {
  const isUpright = height > width;
  const [long, wide] = isUpright ? [height, width] : [width, height];
  const plate = {
    width: Math.max(wide - 18, (isUpright ? 18 : 40) + words.length * size * 0.46),
    height: isUpright ? size + 16 : Math.max(36, wide - 6),
  };
  const free = (isUpright ? plate.height : plate.width) / 2;
  const count = Math.floor(long / wide);
  const pitch = long / count;
  for (let i = 0; i < count; i++) {
    const along = (i + 0.5 - count / 2) * pitch;
    if (Math.abs(along) < free + wide / 2 - 6) continue;
    const [left, top] = isUpright ? [x, y + along] : [x + along, y];
    on.rect(left, top, wide - 12, wide - 12, on.look.hollow, 6).setStrokeStyle(3, on.look.edge);
  }
  return on.card(x, y, words, { ...plate, size });
}

/** Fills an empty area with a pattern of dots. */
export function dots(on: Surface, { x, y, width, height }: Rect) {
  const pixels = on.add(on.scene.add.graphics()).fillStyle(on.look.hollow);
  const [across, down] = [width, height].map(side => Math.floor(side / 40));
  for (let i = 0; i < across * down; i++) {
    const [column, row] = [(i % across) + 0.5, Math.floor(i / across) + 0.5];
    pixels.fillRect(x + (column / across - 0.5) * width - 5, y + (row / down - 0.5) * height - 5, 10, 10);
  }
}

/** Draws the board of a question with tiles as large as possible. `signs` are the words on the left and upper side. */
export function buildBoard(
  on: Surface<'algebra'>,
  first: Polynomial,
  second: Polynomial,
  area: Rect,
  signs: readonly string[] = [write(first), write(second)],
) {
  const roomAt = (unit: number) => ({ width: area.width - unit - GAP, height: area.height - unit - GAP });
  const unit = largestUnit(96, unit => {
    const { width, height } = reach(gridOf(tilesOf(first), tilesOf(second), unit));
    return width <= roomAt(unit).width && height <= roomAt(unit).height;
  });
  const [x, y] = [area.x + unit + GAP, area.y + unit + GAP];
  const room = roomAt(unit);
  const down = { x: area.x + unit / 2, y: y + room.height / 2, width: unit + 8, height: room.height + 8 };
  const along = { x: x + room.width / 2, y: area.y + unit / 2, width: room.width + 8, height: unit + 8 };
  on.text(area.x + unit / 2, area.y + unit / 2, '×', 42);
  // Both signs have the same size. The left one can be wider than its side, so that it needn't be turned.
  const size = Math.max(20, Math.min(40, unit * 0.62, (unit + 24) / (0.46 * signs[0].length)));
  const field = { ...room, x: x + room.width / 2, y: y + room.height / 2 };
  on.rect(field.x, field.y, field.width, field.height, on.look.floor, 14).setStrokeStyle(4, on.look.edge);
  dots(on, field);
  // Two guards fill the empty area until it is opened.
  const high = Math.min(200, 0.4 * field.width);
  const guards = GUARDS.map((name, i) =>
    enliven(on.picture(name, field.x + (i - 0.5) * 0.48 * field.width, field.y, high), 'bobs', 500 * i),
  );
  return {
    guards,
    signs: { left: ghosts(on, down, signs[0], size), top: ghosts(on, along, signs[1], size) },
    on,
    unit,
    corner: { x, y },
    left: { x: area.x, y, width: unit, height: room.height },
    top: { x, y: area.y, width: room.width, height: unit },
  };
}
export type Board = ReturnType<typeof buildBoard>;
