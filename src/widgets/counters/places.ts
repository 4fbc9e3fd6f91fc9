// Reckons where counters lie: in lines with a gap after every five, so that they are easy to count.
import type { Spot } from '../../maths/plane';

interface Size {
  width: number;
  height: number;
}

const GAP = 0.24;
const across = (column: number) => column + GAP * Math.floor(column / 5);
const widthOf = (count: number) => across(count - 1) + 1;

/** Horizontal lines of places, filled from the top. */
export interface Lines {
  columns: number;
  lines: number;
  /** The distance between the middles of neighbouring places, in pixels. */
  pitch: number;
  /** The distance between the middles of neighbouring lines, in pitches. By default it is 1. */
  apart?: number;
}

/** Returns the largest lines that fit in a room. */
export const linesIn = ({ width, height }: Size, columns: number, lines: number, most = 138): Lines => ({
  columns,
  lines,
  pitch: Math.floor(Math.min(most, width / widthOf(columns), height / lines)),
});

/** Returns lines of five or ten, whichever gives the counters more room. A few counters make one line. */
export function linesFor(room: Size, count: number, most?: number): Lines {
  const [fives, tens] = [Math.min(count, 5), 10].map(columns =>
    linesIn(room, columns, Math.ceil(count / columns), most),
  );
  return tens.pitch > fives.pitch ? tens : fives;
}

/** Returns where a place lies. `middle` is the middle of all places. */
export function spotIn({ columns, lines, pitch, apart = 1 }: Lines, index: number, middle = { x: 0, y: 0 }): Spot {
  const line = Math.floor(index / columns);
  return {
    x: middle.x + (across(index % columns) - across(columns - 1) / 2) * pitch,
    y: middle.y + (line - (lines - 1) / 2) * apart * pitch,
  };
}

/** Returns how many places there are up to and including the one at a spot, or 0 if the spot is not near any. */
export function countTo(places: Lines, { x, y }: Spot): number {
  const { columns, lines, pitch, apart = 1 } = places;
  const high = apart * pitch;
  if (Math.abs(y) > (lines / 2 + 0.4) * high) return 0;
  const line = Math.min(Math.max(Math.round(y / high + (lines - 1) / 2), 0), lines - 1);
  const passed = Array.from({ length: columns }, (_, i) => spotIn(places, i).x - pitch / 2).filter(left => left < x);
  return passed.length && line * columns + passed.length;
}

/** A heap on a tray, in horizontal lines from the bottom up. */
export interface Heap {
  size: number;
  columns: number;
  pitch: number;
}

/** Returns the heap in which the counters are largest. */
export function heapIn({ width, height }: Size, size: number, most = 76): Heap {
  const ways = Array.from({ length: size }, (_, i): Heap => {
    const columns = i + 1;
    const pitch = Math.floor(Math.min(most, width / columns, height / Math.ceil(size / columns)));
    return { size, columns, pitch };
  });
  return ways.reduce((best, way) => (way.pitch > best.pitch ? way : best));
}

/** Returns the place of a counter, measured from the middle of the tray. */
export function spotOn({ size, columns, pitch }: Heap, index: number): Spot {
  const line = Math.floor(index / columns);
  const count = Math.min(columns, size - line * columns);
  return { x: ((index % columns) - (count - 1) / 2) * pitch, y: -(line + 0.5) * pitch };
}
