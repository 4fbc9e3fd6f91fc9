// Polygons: area, centroid, bounding box, and cutting into equal parts. A whole and its parts are lists of corners.
import { sum } from './numbers';
import { offLine, type Spot } from './plane';

/** The corners of a polygon, clockwise. Parts have the same origin as their whole: its middle. */
export type Outline = readonly Spot[];

/** The shares of equal parts, for `cut`. */
export const equal = (parts: number): number[] => Array(parts).fill(1);

const sides = (outline: Outline) => outline.map((from, i) => ({ from, to: outline[(i + 1) % outline.length] }));
const cross = (one: Spot, other: Spot) => one.x * other.y - one.y * other.x;

export const areaOf = (outline: Outline) => sum(sides(outline).map(({ from, to }) => cross(from, to))) / 2;

/** Returns the centroid, where an outline would balance on a finger. */
export function centroidOf(outline: Outline): Spot {
  const weigh = (axis: 'x' | 'y') =>
    sum(sides(outline).map(({ from, to }) => cross(from, to) * (from[axis] + to[axis]))) / (6 * areaOf(outline));
  return { x: weigh('x'), y: weigh('y') };
}

/** Returns the box round an outline: its middle and its size. */
export function boxOf(outline: Outline) {
  const span = (axis: 'x' | 'y') => {
    const places = outline.map(corner => corner[axis]);
    const [least, most] = [Math.min(...places), Math.max(...places)];
    return { middle: (least + most) / 2, size: most - least };
  };
  const [across, down] = [span('x'), span('y')];
  return { x: across.middle, y: down.middle, width: across.size, height: down.size };
}

export function contains(outline: Outline, { x, y }: Spot) {
  const over = sides(outline).filter(({ from, to }) => from.y > y !== to.y > y);
  const left = over.filter(({ from, to }) => x > from.x + ((y - from.y) / (to.y - from.y)) * (to.x - from.x));
  return left.length % 2 === 1;
}

/** Places to try, as fractions of a box, from its middle outwards. */
const STEPS = Array.from({ length: 21 }, (_, i) => ((i % 2 ? 1 : -1) * Math.ceil(i / 2)) / 21);

/** Returns the middle of the largest circle that fits into an outline, and the radius of the circle. */
export function largestCircle(outline: Outline): Spot & { reach: number } {
  const { x, y, width, height } = boxOf(outline);
  return STEPS.flatMap(across => STEPS.map(down => ({ x: x + across * width, y: y + down * height })))
    .filter(spot => contains(outline, spot))
    .map(spot => ({ ...spot, reach: Math.min(...sides(outline).map(({ from, to }) => offLine(spot, from, to))) }))
    .reduce((most, room) => (room.reach > most.reach + NEAR ? room : most));
}

/**
 * Cuts a whole from its middle to its rim, clockwise from the first corner. The shares are shares of its area, so [1, 1, 1]
 * makes equal parts in any shape.
 */
function fan(whole: Outline, shares: readonly number[]): Outline[] {
  const middle = centroidOf(whole);
  const size = areaOf(whole);
  const rim = [...whole, whole[0]];
  /** The share of the whole that lies before each corner. */
  const before = [0];
  for (const { from, to } of sides(whole)) before.push(before.at(-1)! + areaOf([middle, from, to]) / size);
  const at = (share: number): Spot => {
    const side = Math.max(0, before.findIndex(corner => corner > share - NEAR) - 1);
    const way = (share - before[side]) / (before[side + 1] - before[side]);
    const [from, to] = rim.slice(side);
    return { x: from.x + way * (to.x - from.x), y: from.y + way * (to.y - from.y) };
  };
  return spans(shares).map(([from, to]) => {
    if (to - from > 1 - NEAR) return whole;
    const between = rim.filter((_, i) => before[i] > from + NEAR && before[i] < to - NEAR);
    return [middle, at(from), ...between, at(to)];
  });
}
/** A cut this near to a corner goes through it. */
const NEAR = 1e-6;

/** Cuts a bar from left to right. */
export function strips(width: number, height: number, shares: readonly number[]): Outline[] {
  return spans(shares).map(([from, to]) => {
    const [left, right] = [(from - 0.5) * width, (to - 0.5) * width];
    const [top, bottom] = [-height / 2, height / 2];
    return [
      { x: left, y: top },
      { x: right, y: top },
      { x: right, y: bottom },
      { x: left, y: bottom },
    ];
  });
}

/** Returns where each share begins and ends, from 0 to 1. */
const spans = (shares: readonly number[]) =>
  shares.map((_, i) => [i, i + 1].map(end => sum(shares.slice(0, end)) / sum(shares)));

/** Returns a spot on a circle: `turn` runs clockwise from 0 at the top to 1. */
export const onCircle = (turn: number, radius: number): Spot => ({
  x: radius * Math.sin(turn * 2 * Math.PI),
  y: -radius * Math.cos(turn * 2 * Math.PI),
});

/** Returns a regular outline that fits into a box of 1 by 1. With an `inner` radius every other corner makes it a star. */
function ring(corners: number, { high = 1, inner = 1 } = {}): Outline {
  const round = Array.from({ length: corners }, (_, i) => onCircle(i / corners, i % 2 ? inner : 1));
  const { x, y, width, height } = boxOf(round);
  const longer = Math.max(width, height);
  return round.map(corner => ({ x: (corner.x - x) / longer, y: ((corner.y - y) / longer) * high }));
}

/** A square whose first corner is the middle of its upper side, so that its quarters are squares, too. */
const WINDOW = [
  { x: 0, y: -0.5 },
  { x: 0.5, y: -0.5 },
  { x: 0.5, y: 0.5 },
  { x: -0.5, y: 0.5 },
  { x: -0.5, y: -0.5 },
];

/** Shapes that are cut from their middle. */
const FANS = {
  circle: ring(96),
  oval: ring(96, { high: 0.62 }),
  triangle: ring(3),
  hexagon: ring(6),
  octagon: ring(8),
  star: ring(10, { inner: 0.52 }),
  window: WINDOW,
};
/** Shapes that are cut from left to right: their heights if they are 1 wide. */
const STRIPS = { square: 1, rectangle: 0.62, bar: 0.16 };
export type WholeShape = keyof typeof FANS | keyof typeof STRIPS;

/** Cuts a whole into parts. `size` is its longer side. */
export function cut(whole: WholeShape, size: number, shares: readonly number[] = [1]): Outline[] {
  if (whole in STRIPS) return strips(size, size * STRIPS[whole as keyof typeof STRIPS], shares);
  const outline = FANS[whole as keyof typeof FANS].map(({ x, y }) => ({ x: x * size, y: y * size }));
  return fan(outline, shares);
}

/** Returns a single part in its place in the whole. `share` is how much of the whole it is, `after` how much lies before it. */
export const slice = (whole: WholeShape, size: number, share: number, after = 0): Outline =>
  cut(whole, size, [after, share, 1 - after - share])[1];
