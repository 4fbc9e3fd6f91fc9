// Where counters lie: in lines with a gap after each five, so that nobody has to count far. Nothing here is drawn.
import type { Spot } from '../../maths/plane';

interface Size {
  width: number;
  height: number;
}

const GAP = 0.24;
const across = (column: number) => column + GAP * Math.floor(column / 5);
const widthOf = (count: number) => across(count - 1) + 1;

/** Lines below one another that are filled from the top. */
export interface Lines {
  columns: number;
  lines: number;
  /** From middle to middle. */
  pitch: number;
}

/** The largest lines that fit. */
export const linesIn = ({ width, height }: Size, columns: number, lines: number, most = 138): Lines => ({
  columns,
  lines,
  pitch: Math.floor(Math.min(most, width / widthOf(columns), height / lines)),
});

/** Lines of five or ten, whichever gives the larger places for so many counters. A few stand in one line. */
export function linesFor(room: Size, count: number, most?: number): Lines {
  const [fives, tens] = [Math.min(count, 5), 10].map(columns =>
    linesIn(room, columns, Math.ceil(count / columns), most),
  );
  return tens.pitch > fives.pitch ? tens : fives;
}

/** The middle of a place, seen from the middle of all places. */
export function spotIn({ columns, lines, pitch }: Lines, index: number): Spot {
  const line = Math.floor(index / columns);
  return { x: (across(index % columns) - across(columns - 1) / 2) * pitch, y: (line - (lines - 1) / 2) * pitch };
}

/** How many places there are up to a spot on the places or close by; elsewhere none. */
export function countTo(places: Lines, { x, y }: Spot): number {
  const { columns, lines, pitch } = places;
  if (Math.abs(y) > (lines / 2 + 0.4) * pitch) return 0;
  const line = Math.min(Math.max(Math.round(y / pitch + (lines - 1) / 2), 0), lines - 1);
  const passed = Array.from({ length: columns }, (_, i) => spotIn(places, i).x - pitch / 2).filter(left => left < x);
  return passed.length && line * columns + passed.length;
}

/** Equal rows below one another; further ones begin a new column. */
export interface Rows {
  count: number;
  /** Rows in each column. */
  high: number;
  /** Counters in each row. */
  size: number;
  pitch: number;
}
/** Before each row is room for who gets it. */
const BEFORE = 1.5;

/** The largest rows that fit. */
export function rowsIn({ width, height }: Size, count: number, size: number, most = 138): Rows {
  const ways = [1, 2, 3].map((columns): Rows => {
    const high = Math.ceil(count / columns);
    const wide = columns * (widthOf(size) + BEFORE);
    return { count, high, size, pitch: Math.floor(Math.min(most, width / wide, height / high)) };
  });
  return ways.reduce((best, way) => (way.pitch > best.pitch ? way : best));
}

/** Where a counter lies, seen from the middle of all rows. */
export function spotInRow({ count, high, size, pitch }: Rows, row: number, index: number): Spot {
  const column = Math.floor(row / high) - (Math.ceil(count / high) - 1) / 2;
  const line = (row % high) - (high - 1) / 2;
  return {
    x: (column * (widthOf(size) + BEFORE) + BEFORE / 2 + across(index) - across(size - 1) / 2) * pitch,
    y: line * pitch,
  };
}
