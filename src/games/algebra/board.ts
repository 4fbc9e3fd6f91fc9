// The rules by which tiles lie on the board, without any drawing: rows, columns of like tiles, and the area grid.
import { type Kind, product, SIDES, type Side, type Tile } from './polynomial';

/** Where a tile lies: its middle, counted from the upper left corner of its space, and its size. */
export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** How a space takes its tiles. The tiles are given in the order in which they were laid. */
export interface Rule {
  /** Is there room for one more? */
  takes(laid: readonly Tile[], tile: Tile): boolean;
  boxes(laid: readonly Tile[]): Box[];
}

const GAP = 4;
type Lengths = Record<Side, number>;
/** Three unit tiles are as long as x, so that columns end on one line. */
const SMALL: Lengths = { x: 92, y: 60, 1: 28 };
const LARGE: Lengths = { x: 112, y: 72, 1: 40 };

/** A strip stands upright. */
const upright = (kind: Kind) => {
  const [long, short] = SIDES[kind];
  return { width: SMALL[short], height: SMALL[long] };
};

const UNITS: Record<Kind, number> = { x2: 6, xy: 6, y2: 6, x: 3, y: 3, 1: 1 };
const ROOM = 36;

/** A row takes tiles worth 36 units. They stand side by side, unit tiles in columns of three. */
export const row: Rule = {
  takes: (laid, tile) => [...laid, tile].reduce((sum, { kind }) => sum + UNITS[kind], 0) <= ROOM,

  boxes(laid) {
    const standing: { tile: number; kind: Kind; left: number; level: number }[] = [];
    for (const [tile, { kind }] of laid.entries()) {
      // A unit tile joins the last column of units, even if other tiles came after it.
      const above = kind === '1' ? standing.findLastIndex(other => other.kind === '1') : -1;
      const column = standing[above];
      const last = standing.at(-1);
      if (column && column.level < 2) standing.splice(above + 1, 0, { ...column, tile, level: column.level + 1 });
      else standing.push({ tile, kind, left: last ? last.left + upright(last.kind).width + GAP : 0, level: 0 });
    }
    return standing
      .sort((one, other) => one.tile - other.tile)
      .map(({ kind, left, level }) => {
        const { width, height } = upright(kind);
        return { x: left + width / 2, y: level * (height + GAP) + height / 2, width, height };
      });
  },
};

/** The kinds of a polynomial in x, each with its columns: how many, and how many tiles stand in one. */
const COLUMNS = { x2: { count: 2, high: 3 }, x: { count: 3, high: 3 }, 1: { count: 2, high: 9 } };
export const KINDS_IN_X = ['x2', 'x', '1'] as const;
type KindInX = (typeof KINDS_IN_X)[number];

/** A space for like tiles, which fill one column after the other. */
export function columns(kind: KindInX): Rule & { width: number; height: number } {
  const { count, high } = COLUMNS[kind];
  const { width, height } = upright(kind);
  return {
    width: count * (width + GAP) - GAP,
    height: high * (height + GAP) - GAP,
    takes: laid => laid.length < count * high,
    boxes: laid =>
      laid.map((_, i) => ({
        x: Math.floor(i / high) * (width + GAP) + width / 2,
        y: (i % high) * (height + GAP) + height / 2,
        width,
        height,
      })),
  };
}

/** The sides of the area grid, and how long they may become. */
export const SIDE_ROOM = { left: 276, top: 496 };
export const BREADTH = LARGE[1];

/** How much of a side a tile takes. A square is no side: laid there by mistake, it stands small. */
const along = (kind: Kind) => (SIDES[kind][1] === '1' ? LARGE[SIDES[kind][0]] : 54);

/** A factor along the top of the area grid, or down its left side. */
export function side(where: keyof typeof SIDE_ROOM): Rule {
  const length = (laid: readonly Tile[]) => laid.reduce((sum, { kind }) => sum + along(kind) + GAP, -GAP);
  return {
    takes: (laid, tile) => length([...laid, tile]) <= SIDE_ROOM[where],
    boxes: laid =>
      laid.map(({ kind }, i) => {
        const long = along(kind);
        const middle = length(laid.slice(0, i + 1)) - long / 2;
        return where === 'top'
          ? { x: middle, y: BREADTH / 2, width: long, height: BREADTH }
          : { x: BREADTH / 2, y: middle, width: BREADTH, height: long };
      }),
  };
}

/** One place of the area grid, with the tile that belongs there. */
export interface Cell extends Tile, Box {}

/** The grid between two factors: a cell for each tile on the left with each at the top. */
export function gridOf(left: readonly Tile[], top: readonly Tile[]): Cell[] {
  const tops = side('top').boxes(top);
  return side('left')
    .boxes(left)
    .flatMap(({ y, height }, r) =>
      tops.map(({ x, width }, t) => ({ ...(product(left[r], top[t]) as Tile), x, y, width, height })),
    );
}
