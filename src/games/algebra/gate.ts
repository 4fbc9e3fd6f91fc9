// The gates of the game on simplifying. Each is for one kind of tile and has two open shafts, through which the world is seen.
import { mix, PALETTE } from '../../colours';
import type { Rect } from '../../widgets/stage/screen';
import type { Surface } from '../../widgets/stage/surface';

const STONE = { width: 40, height: 25, gap: 3 };
/** The thickness of the pillars, and the height of the beam that lies on them, in pixels. */
const PILLAR = 14;
const BEAM = 50;

/** Builds a gate from blocks of the land around its shafts. `base` is the height of the wall below the shafts, in pixels. */
export function buildGate(on: Surface, shafts: readonly Rect[], base: number, name: string | number) {
  const [first, last] = [shafts[0], shafts[shafts.length - 1]];
  const [left, right] = [first.x - first.width / 2, last.x + last.width / 2];
  const [top, low] = [first.y - first.height / 2, first.y + first.height / 2];
  // Tiles stand out from the pale air in the shafts.
  on.rect((left + right) / 2, first.y, right - left, first.height, PALETTE.paper).setAlpha(0.4);

  const wall = on.add(on.scene.add.graphics());
  const front = on.look.front as number;
  const [joint, ...stones] = [0, 0.3, 0.4].map(share => mix(front, PALETTE.paper, share));
  /** Lays rows of stones. Every second row begins with half a stone. */
  const build = (from: number, to: number, upper: number, lower: number) => {
    wall.fillStyle(joint).fillRect(from, upper, to - from, lower - upper);
    for (let row = 0; upper + row * STONE.height < lower; row++) {
      for (let i = 0, x = from - (row % 2) * (STONE.width / 2); x < to; i++, x += STONE.width) {
        const [start, end] = [Math.max(x, from), Math.min(x + STONE.width, to)];
        const y = upper + row * STONE.height;
        wall
          .fillStyle(stones[(i + row) % 2])
          .fillRect(start, y, end - start - STONE.gap, Math.min(STONE.height, lower - y) - STONE.gap);
      }
    }
  };
  build(left, right, low, low + base);
  for (const x of [left + PILLAR / 2, ...shafts.slice(1).map(({ x, width }) => x - width / 2), right - PILLAR / 2])
    build(x - PILLAR / 2, x + PILLAR / 2, top, low);
  build(left - 6, right + 6, top - BEAM, top);
  on.rect((left + right) / 2, top - BEAM / 2, 76, BEAM - 8, on.look.floor, 6).setStrokeStyle(4, on.look.edge);
  on.text((left + right) / 2, top - BEAM / 2, name, 36);
}
