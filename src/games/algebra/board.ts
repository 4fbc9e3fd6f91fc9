// The rules for where tiles lie on the board: in rows, in columns of like tiles, and in the area grid.
import type { Rect } from '../../widgets/stage/screen';
import { type Kind, product, SIDES, type Side, type Tile } from './polynomial';

/** The rule of a space for tiles. `laid` has its tiles in the order in which the child has laid them. */
export interface Rule {
  /** Whether there is room for one more tile. */
  takes(laid: readonly Tile[], tile: Tile): boolean;
  /** The place of each tile, measured from the upper left corner of the space. */
  boxes(laid: readonly Tile[]): Rect[];
}

const GAP = 4;
type Lengths = Record<Side, number>;
/** The lengths of x, y and 1. x is as long as a column of three unit tiles with their gaps. */
const lengths = (unit: number): Lengths => ({ x: 3 * unit + 2 * GAP, y: 2 * unit, 1: unit });

/** The size of a tile whose longer side is upright. */
const upright = (kind: Kind, unit: number) => {
  const [long, short] = SIDES[kind];
  return { width: lengths(unit)[short], height: lengths(unit)[long] };
};

/** The size of the area that these boxes cover, from the corner of their space. */
export const extentOf = (boxes: readonly Rect[]) => ({
  width: Math.max(0, ...boxes.map(({ x, width }) => x + width / 2)),
  height: Math.max(0, ...boxes.map(({ y, height }) => y + height / 2)),
});

/** The largest size of a unit tile at which everything fits, in pixels. */
export function largestUnit(most: number, fits: (unit: number) => boolean): number {
  let unit = most;
  while (unit > 24 && !fits(unit)) unit--;
  return unit;
}

const UNITS: Record<Kind, number> = { x2: 6, xy: 6, y2: 6, x: 3, y: 3, 1: 1 };
const ROOM = 36;

/** A row of tiles side by side, up to a worth of 36 units. Unit tiles are in columns of three. */
export const row = (unit: number): Rule & { height: number } => ({
  height: lengths(unit).x,
  takes: (laid, tile) => [...laid, tile].reduce((sum, { kind }) => sum + UNITS[kind], 0) <= ROOM,

  boxes(laid) {
    const standing: { tile: number; kind: Kind; left: number; level: number }[] = [];
    for (const [tile, { kind }] of laid.entries()) {
      // A unit tile joins the last unfinished column of units, even if other tiles came after it.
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

/** For each kind of tile in a polynomial in x: the most that a space takes, and how many are as high as one strip. */
const LIKE = { x2: { most: 6, high: 1 }, x: { most: 9, high: 1 }, 1: { most: 18, high: 3 } };
export const KINDS_IN_X = ['x2', 'x', '1'] as const;
export type KindInX = (typeof KINDS_IN_X)[number];

/** The greatest height of a column, for one strip or two on top of each other. */
export const highest = (unit: number, strips: number) => strips * (lengths(unit).x + GAP) - GAP;

/** A space that like tiles fill column by column, from its middle. It is wide enough for `count` tiles. */
export function columns(kind: KindInX, unit: number, count: number, strips = 2): Rule & { width: number } {
  const most = LIKE[kind].most;
  const high = LIKE[kind].high * strips;
  const { width, height } = upright(kind, unit);
  const wide = (tiles: number) => Math.max(1, Math.ceil(tiles / high)) * (width + GAP) - GAP;
  return {
    width: wide(count),
    takes: laid => laid.length < most,
    boxes: laid => {
      // More tiles than expected begin at the left end, and become smaller.
      const left = Math.max(0, wide(count) - wide(laid.length)) / 2;
      return laid.map((_, i) => ({
        x: left + Math.floor(i / high) * (width + GAP) + width / 2,
        y: (i % high) * (height + GAP) + height / 2,
        width,
        height,
      }));
    },
  };
}

/** A sorted heap of at most this width: squares and strips side by side, unit tiles below them. */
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

/** The length of a tile along the area grid, and the greatest length of each factor, both in unit tiles. */
const ALONG: Lengths = { x: 2.8, y: 1.8, 1: 1 };
const MOST = { left: 7, top: 12 };

/** The length that a tile takes of a side. An x² tile is no side; laid there by mistake, it is drawn small. */
const along = (kind: Kind) => (SIDES[kind][1] === '1' ? ALONG[SIDES[kind][0]] : 1.35);

/** A factor on the left or at the top of the area grid. */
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

/** A divisor at the top of the grid. It has thirteen places; a strip takes four. */
export const divisorRow = (unit: number): Rule => ({
  ...side('top', unit),
  takes: (laid, tile) => [...laid, tile].reduce((sum, { kind }) => sum + (kind === 'x' ? 4 : 1), 0) <= 13,
});

/** A cell of the area grid, with the tile that belongs there. */
export interface Cell extends Tile, Rect {}

/** The cells between two factors: one for each tile on the left with each tile at the top. */
export function gridOf(left: readonly Tile[], top: readonly Tile[], unit: number): Cell[] {
  const tops = side('top', unit).boxes(top);
  return side('left', unit)
    .boxes(left)
    .flatMap(({ y, height }, r) =>
      tops.map(({ x, width }, t) => ({ ...(product(left[r], top[t]) as Tile), x, y, width, height })),
    );
}
