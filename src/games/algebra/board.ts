// The rules by which tiles lie on the board, without any drawing: rows, columns of like tiles, and the area grid.
import type { Rect } from '../../widgets/stage/screen';
import { type Kind, product, SIDES, type Side, type Tile } from './polynomial';

/** How a space takes its tiles. The tiles are given in the order in which they were laid. */
export interface Rule {
  /** Is there room for one more? */
  takes(laid: readonly Tile[], tile: Tile): boolean;
  /** Where each tile lies, counted from the upper left corner of its space. */
  boxes(laid: readonly Tile[]): Rect[];
}

/** The square of an identity, with its sides. */
export const SQUARE_BED: Rect = { x: 218, y: 328, width: 412, height: 412 };

const GAP = 4;
type Lengths = Record<Side, number>;
/** Three unit tiles are as long as x, so that columns end on one line. */
const lengths = (unit: number): Lengths => ({ x: 3 * unit + 2 * GAP, y: 2 * unit, 1: unit });

/** A strip stands upright. */
const upright = (kind: Kind, unit: number) => {
  const [long, short] = SIDES[kind];
  return { width: lengths(unit)[short], height: lengths(unit)[long] };
};

/** How far boxes reach from the corner of their space. */
export const reach = (boxes: readonly Rect[]) => ({
  width: Math.max(0, ...boxes.map(({ x, width }) => x + width / 2)),
  height: Math.max(0, ...boxes.map(({ y, height }) => y + height / 2)),
});

/** The largest unit tile with which something still fits, in pixels. */
export function largestUnit(most: number, fits: (unit: number) => boolean): number {
  let unit = most;
  while (unit > 24 && !fits(unit)) unit--;
  return unit;
}

const UNITS: Record<Kind, number> = { x2: 6, xy: 6, y2: 6, x: 3, y: 3, 1: 1 };
const ROOM = 36;

/** A row takes tiles worth 36 units. They stand side by side, unit tiles in columns of three. */
export const row = (unit: number): Rule & { height: number } => ({
  height: lengths(unit).x,
  takes: (laid, tile) => [...laid, tile].reduce((sum, { kind }) => sum + UNITS[kind], 0) <= ROOM,

  boxes(laid) {
    const standing: { tile: number; kind: Kind; left: number; level: number }[] = [];
    for (const [tile, { kind }] of laid.entries()) {
      // A unit tile joins the last column of units, even if other tiles came after it.
      const above = kind === '1' ? standing.findLastIndex(other => other.kind === '1') : -1;
      const column = standing[above];
      const last = standing.at(-1);
      if (column && column.level < 2) standing.splice(above + 1, 0, { ...column, tile, level: column.level + 1 });
      else standing.push({ tile, kind, left: last ? last.left + upright(last.kind, unit).width + GAP : 0, level: 0 });
    }
    return standing
      .sort((one, other) => one.tile - other.tile)
      .map(({ kind, left, level }) => {
        const { width, height } = upright(kind, unit);
        return { x: left + width / 2, y: level * (height + GAP) + height / 2, width, height };
      });
  },
});

/** The kinds of a polynomial in x: how many like tiles a space takes, and how many are as high as a strip. */
const LIKE = { x2: { most: 6, high: 1 }, x: { most: 9, high: 1 }, 1: { most: 18, high: 3 } };
export const KINDS_IN_X = ['x2', 'x', '1'] as const;
export type KindInX = (typeof KINDS_IN_X)[number];

/** How high every column of like tiles can get: one strip, or two on each other. */
export const highest = (unit: number, strips: number) => strips * (lengths(unit).x + GAP) - GAP;

/** A space for like tiles, which fill one column after the other; it is as wide as so many of them. */
export function columns(kind: KindInX, unit: number, count: number, strips = 2): Rule & { width: number } {
  const most = LIKE[kind].most;
  const high = LIKE[kind].high * strips;
  const { width, height } = upright(kind, unit);
  return {
    width: Math.max(1, Math.ceil(count / high)) * (width + GAP) - GAP,
    takes: laid => laid.length < most,
    boxes: laid =>
      laid.map((_, i) => ({
        x: Math.floor(i / high) * (width + GAP) + width / 2,
        y: (i % high) * (height + GAP) + height / 2,
        width,
        height,
      })),
  };
}

/** A heap that is sorted and no wider than this: squares and strips side by side, unit tiles below them. */
export const heap = (unit: number, wide: number): Rule => ({
  takes: (laid, { kind }) => laid.filter(tile => tile.kind === kind).length < 24,

  boxes(laid) {
    const boxes: Rect[] = [];
    let [left, top, high] = [0, 0, 0];
    const begin = (next: number) => {
      if (left) top += high + GAP;
      [left, high] = [0, next];
    };
    for (const kind of KINDS_IN_X) {
      if (kind === '1') begin(unit);
      for (const [i, tile] of laid.entries()) {
        if (tile.kind !== kind) continue;
        const { width, height } = upright(kind, unit);
        if (left + width > wide) begin(height);
        boxes[i] = { x: left + width / 2, y: top + height / 2, width, height };
        left += width + GAP;
        high = Math.max(high, height);
      }
    }
    return boxes;
  },
});

/** How long the tiles of a factor are on the area grid, and how many each side takes, in unit tiles. */
const ALONG: Lengths = { x: 2.8, y: 1.8, 1: 1 };
const MOST = { left: 7, top: 12 };

/** How much of a side a tile takes. A square is no side: laid there by mistake, it stands small. */
const along = (kind: Kind) => (SIDES[kind][1] === '1' ? ALONG[SIDES[kind][0]] : 1.35);

/** A factor along the top of the area grid, or down its left side. */
export function side(where: keyof typeof MOST, unit: number): Rule {
  const units = (laid: readonly Tile[]) => laid.reduce((sum, { kind }) => sum + along(kind), 0);
  return {
    takes: (laid, tile) => units([...laid, tile]) <= MOST[where],
    boxes: laid =>
      laid.map(({ kind }, i) => {
        const long = along(kind) * unit;
        const middle = units(laid.slice(0, i)) * unit + i * GAP + long / 2;
        return where === 'top'
          ? { x: middle, y: unit / 2, width: long, height: unit }
          : { x: unit / 2, y: middle, width: unit, height: long };
      }),
  };
}

/** A divisor has thirteen places along the top, of which a strip takes four. */
export const divisorRow = (unit: number): Rule => ({
  ...side('top', unit),
  takes: (laid, tile) => [...laid, tile].reduce((sum, { kind }) => sum + (kind === 'x' ? 4 : 1), 0) <= 13,
});

/** One place of the area grid, with the tile that belongs there. */
export interface Cell extends Tile, Rect {}

/** The grid between two factors: a cell for each tile on the left with each at the top. */
export function gridOf(left: readonly Tile[], top: readonly Tile[], unit: number): Cell[] {
  const tops = side('top', unit).boxes(top);
  return side('left', unit)
    .boxes(left)
    .flatMap(({ y, height }, r) =>
      tops.map(({ x, width }, t) => ({ ...(product(left[r], top[t]) as Tile), x, y, width, height })),
    );
}
