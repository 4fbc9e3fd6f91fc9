// Figures on a board of dots. A figure is a set of steps from dot to dot, so it does not matter in which pieces a child draws it.

/** A dot by column and row, counted from the board's middle. */
export type Dot = readonly [column: number, row: number];
export type Path = readonly Dot[];
/** A mirror through the middle of the board, upright or level. */
export type Mirror = 'upright' | 'level';

/** The number of columns and rows from the middle to each side. */
const COLUMNS = 5;
const ROWS = 3;
/** All dots of the board. */
export const DOTS: Path = Array.from({ length: (2 * COLUMNS + 1) * (2 * ROWS + 1) }, (_, i) => [
  (i % (2 * COLUMNS + 1)) - COLUMNS,
  Math.floor(i / (2 * COLUMNS + 1)) - ROWS,
]);

/** Reads dots from their places: "0,-3 2,1". */
export const pathOf = (dots: string): Path => dots.split(' ').map(dot => dot.split(',').map(Number) as unknown as Dot);

export const isSame = ([column, row]: Dot, other: Dot) => column === other[0] && row === other[1];
export const imageOf = ([column, row]: Dot, mirror: Mirror): Dot =>
  mirror === 'upright' ? [-column || 0, row] : [column, -row || 0];

/** Returns the number of steps from dot to dot in a straight line. */
const stepsIn = (columns: number, rows: number): number =>
  rows === 0 ? Math.abs(columns) : stepsIn(rows, columns % rows);

/** Returns the steps along a path. A step has the same name in both directions. */
export function stepsOf(path: Path): string[] {
  return path.slice(1).flatMap((to, i) => {
    const from = path[i];
    const [columns, rows] = [to[0] - from[0], to[1] - from[1]];
    const count = stepsIn(columns, rows);
    const dot = (n: number) => [from[0] + (n * columns) / count, from[1] + (n * rows) / count].join();
    return Array.from({ length: count }, (_, n) => [dot(n), dot(n + 1)].sort().join(' '));
  });
}

/** Returns the closed path round a figure of which one half or one quarter is given, from mirror to mirror. */
export function closed(path: Path, mirrors: readonly Mirror[]): Path {
  let way = path;
  for (const mirror of mirrors) {
    const back = way.map(dot => imageOf(dot, mirror)).reverse();
    way = [...way, ...back.filter(dot => !isSame(dot, way.at(-1)!) && !isSame(dot, way[0]))];
  }
  return way;
}
