// The houses and trees between the roads, seen from above.
import type * as Phaser from 'phaser';
import { direction, distance, offLine, ray } from '../../maths/plane';
import { fillPath } from '../../widgets/look/paper';
import type { Spot } from '../../widgets/stage/stage';
import type { Ends } from './fields';

/** The colours of the roofs: the sunny side and the shaded one. */
const ROOFS = [
  [0xe9857c, 0xc85c52],
  [0xf4cf86, 0xd8a650],
  [0xf7ecd3, 0xdccba6],
  [0xb9cfe2, 0x8fabc4],
];

const [GARDEN, WINDOW, CHIMNEY] = [0x6fbf5a, 0xbfe9ff, 0x5e3a2a];

/** A group of three trees: the offset of each from the middle, and its radius, in pixels. */
const GROVE = [
  [-14, -9, 15],
  [13, -5, 12],
  [0, 13, 13],
];

/** The size of a garden in pixels. Gardens lie side by side, in rows along the first road. */
const PLOT = { width: 62, height: 54 };

/** A round place where no house stands. */
interface Free extends Spot {
  radius: number;
}

/** Draws houses and trees wherever there is room between the roads. From close up their `size` is larger than 1. */
export function drawHomes(
  pen: Phaser.GameObjects.Graphics,
  roads: readonly Ends[],
  size = 1,
  free: readonly Free[] = [],
) {
  const lean = direction(...roads[0]);
  const isFree = (spot: Spot) =>
    isWhole(spot, 28 * size) &&
    roads.every(([from, to]) => offLine(spot, from, to) >= 42 * size) &&
    free.every(place => distance(place, spot) >= place.radius);
  for (let row = 0; row < 21; row++)
    for (let column = 0; column < 21; column++) {
      const middle = ray({ x: 480, y: 295 }, lean, size * PLOT.width * (column - 10));
      const spot = ray(middle, lean + 90, size * PLOT.height * (row - 10));
      const kind = (row * 5 + column * 7) % 11;
      if (!isFree(spot)) continue;
      if (kind % 4 === 3) drawGrove(pen, spot, size);
      else drawHouse(pen, spot, lean, size, kind);
    }
}

function drawGrove(pen: Phaser.GameObjects.Graphics, spot: Spot, size: number) {
  for (const [x, y, radius] of GROVE) {
    const [across, down] = [spot.x + size * x, spot.y + size * y];
    pen.fillStyle(0x1d5631).fillCircle(across, down, size * radius);
    pen.fillStyle(0x4a9e58).fillCircle(across - 2 * size, down - 3 * size, size * radius * 0.62);
  }
}

/** Draws a house whose ridge leans like the roads. `kind` decides how long it is, and the colour of its roof. */
function drawHouse(pen: Phaser.GameObjects.Graphics, spot: Spot, lean: number, size: number, kind: number) {
  /** Draws a rectangle in line with the ridge: its place along the ridge and beside it, and its size. */
  const lay = (along: number, off: number, wide: number, deep: number, color: number) => {
    const at = ray(ray(spot, lean, along * size), lean + 90, off * size);
    const ends = [180, 0].map(side => ray(at, lean + side, (wide * size) / 2));
    const corners = [90, -90].flatMap((side, i) =>
      (i ? [...ends].reverse() : ends).map(end => ray(end, lean + side, (deep * size) / 2)),
    );
    fillPath(pen, corners, color);
  };
  // The garden, the windows and the chimney are only seen from close up.
  const isNear = size > 1;
  if (isNear) lay(0, 0, PLOT.width, PLOT.height, GARDEN);
  // On both sides of the ridge the roof slopes down to the eaves.
  const half = kind % 3 ? 23 : 17;
  for (const [i, side] of [1, -1].entries()) lay(0, 8 * side, 2 * half, 16, ROOFS[kind % 4][i]);
  if (!isNear) return;
  for (const along of [-9, 5]) lay(along, 8, 8, 7, WINDOW);
  lay(10, -6, 6, 6, CHIMNEY);
}

/** Whether something of this size is wholly on the screen. Hints show the screen smaller, and nothing may stick out. */
const isWhole = ({ x, y }: Spot, size: number) => x > size && x < 960 - size && y > size && y < 540 - size;

/** The places of the task, the tick and the saucer. */
const TAKEN: readonly Free[] = [
  { x: 868, y: 114, radius: 196 },
  { x: 876, y: 458, radius: 130 },
  { x: 90, y: 142, radius: 130 },
];
/** The radius of the free place round a crossing, in pixels. The angles and their numbers need it. */
const CLEAR = 250;

/** Draws houses as seen from close up, away from where the roads cross. */
export const drawNeighbours = (pen: Phaser.GameObjects.Graphics, roads: readonly Ends[], spots: readonly Spot[]) =>
  drawHomes(pen, roads, 1.7, [...spots.map(spot => ({ ...spot, radius: CLEAR })), ...TAKEN]);
