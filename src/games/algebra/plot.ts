// The plot for a rectangle of tiles: fences along two sides, and open ground between them.
import { PALETTE } from '../../widgets/colours';
import type { Room } from '../../widgets/room';
import type { Surface } from '../../widgets/surface';
import { gridOf, largestUnit, reach } from './board';
import { type Polynomial, tilesOf, write } from './polynomial';

/** Between the fences and the grid. */
const GAP = 14;

/** Along a side stands a fence, until its tiles are laid there. Its sign says how long it is, as far as that is known. */
function fence(on: Surface, { x, y, width, height }: Room, words: string) {
  const { edge, hollow, tray } = on.look;
  on.rect(x, y, width, height, hollow, 8);
  const isUpright = height > width;
  const [long, wide] = isUpright ? [height, width] : [width, height];
  const count = Math.floor(long / 27);
  const posts = on.add(on.scene.add.graphics());
  for (const [color, thick, shorter] of [
    [edge, 17, 10],
    [tray, 12, 15],
  ]) {
    posts.lineStyle(thick, color).beginPath();
    for (let i = 0; i < count; i++) {
      const along = ((i + 0.5) / count - 0.5) * long;
      for (const [draw, end] of [
        ['moveTo', (shorter - wide) / 2],
        ['lineTo', (wide - shorter) / 2],
      ] as const) {
        if (isUpright) posts[draw](x + end, y + along);
        else posts[draw](x + along, y + end);
      }
    }
    posts.strokePath();
  }
  const size = Math.min(40, wide * 0.62);
  const sign = on.card(x, y, words, { width: 40 + words.length * size * 0.55, height: Math.max(36, wide - 6), size });
  return sign.setAngle(isUpright && words.length > 2 ? -90 : 0);
}

/** What lies open is sown. */
export function sow(on: Surface, { x, y, width, height }: Room, color = on.look.hollow) {
  const seeds = on.add(on.scene.add.graphics()).fillStyle(color).beginPath();
  const [across, down] = [width, height].map(side => Math.floor(side / 40));
  for (let i = 0; i < across * down; i++) {
    const [column, row] = [(i % across) + 0.5, Math.floor(i / across) + 0.5];
    const at = { x: x + (column / across - 0.5) * width, y: y + (row / down - 0.5) * height };
    seeds.moveTo(at.x, at.y).arc(at.x, at.y, 6, 0, 2 * Math.PI);
  }
  seeds.fillPath();
}

/** The board of one question: its tiles are as large as fits. The signs say what the sides are, or ask for them. */
export function buildBoard(
  on: Surface,
  first: Polynomial,
  second: Polynomial,
  area: Room,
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
  on.text(area.x + unit / 2, area.y + unit / 2, '×', { size: 42, color: PALETTE.bar });
  return {
    signs: { left: fence(on, down, signs[0]), top: fence(on, along, signs[1]) },
    on,
    unit,
    ground: { x: x + room.width / 2, y: y + room.height / 2, ...room },
    corner: { x, y },
    left: { x: area.x, y, width: unit, height: room.height },
    top: { x, y: area.y, width: room.width, height: unit },
  };
}
export type Board = ReturnType<typeof buildBoard>;
