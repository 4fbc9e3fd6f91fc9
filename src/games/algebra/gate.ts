// The gates of the game on simplifying. Each is for one kind of tile and has two open shafts, through which the world is seen.
import type * as Phaser from 'phaser';
import { mix, PALETTE } from '../../colours';
import type { Rect } from '../../widgets/stage/screen';
import type { Surface } from '../../widgets/stage/surface';

const STONE = { width: 40, height: 25, gap: 3 };
/** The thickness of the pillars, and the height of the beam that lies on them, in pixels. */
const PILLAR = 14;
const BEAM = 50;

type Edges = Record<'left' | 'right' | 'top' | 'low', number>;

/** Fills an area with rows of stones in turning colours. Every second row begins with half a stone. */
function layStones(pen: Phaser.GameObjects.Graphics, land: number, { left, right, top, low }: Edges) {
  pen.fillStyle(land).fillRect(left, top, right - left, low - top);
  for (let row = 0, y = top; y < low; row++, y += STONE.height) {
    const height = Math.min(STONE.height, low - y) - STONE.gap;
    for (let i = 0, x = left - (row % 2) * (STONE.width / 2); x < right; i++, x += STONE.width) {
      const [from, to] = [Math.max(x, left), Math.min(x + STONE.width, right)];
      const stone = mix(land, PALETTE.paper, (i + row) % 2 ? 0.4 : 0.3);
      pen.fillStyle(stone).fillRect(from, y, to - from - STONE.gap, height);
    }
  }
}

/** Builds a gate round its shafts. `base` is the height of the wall below them, in pixels; `name` is written on the beam. */
export function buildGate(on: Surface, shafts: readonly Rect[], base: number, name: string | number) {
  const [{ y, height }] = shafts;
  const [top, low] = [y - height / 2, y + height / 2];
  const edges = shafts.flatMap(({ x, width }) => [x - width / 2, x + width / 2]);
  const [left, right] = [Math.min(...edges), Math.max(...edges)];
  const middle = (left + right) / 2;
  // Tiles stand out from the pale air in the shafts.
  on.rect(middle, y, right - left, height, PALETTE.paper).setAlpha(0.4);

  const pen = on.add(on.scene.add.graphics());
  const land = on.look.front as number;
  layStones(pen, land, { left, right, top: low, low: low + base });
  for (const x of [left + PILLAR / 2, ...edges.slice(1, -1), right - PILLAR / 2])
    layStones(pen, land, { left: x - PILLAR / 2, right: x + PILLAR / 2, top, low });
  layStones(pen, land, { left: left - 6, right: right + 6, top: top - BEAM, low: top });
  on.rect(middle, top - BEAM / 2, 76, BEAM - 8, on.look.floor, 6).setStrokeStyle(4, on.look.edge);
  on.text(middle, top - BEAM / 2, name, 36);
}
