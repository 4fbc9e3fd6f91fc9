// Polygons: area, centroid, bounding box, and cutting into equal parts. A whole and its parts are lists of corners, so they can
// be measured, drawn, touched and laid.
import { sum } from './numbers';
import { offLine, type Spot } from './plane';

/** Corner after corner, clockwise. The parts of a whole all count from its middle. */
export type Outline = readonly Spot[];

export const equal = (parts: number): number[] => Array(parts).fill(1);

const sides = (outline: Outline) => outline.map((from, i) => ({ from, to: outline[(i + 1) % outline.length] }));
const cross = (one: Spot, other: Spot) => one.x * other.y - one.y * other.x;

export const areaOf = (outline: Outline) => sum(sides(outline).map(({ from, to }) => cross(from, to))) / 2;

/** Where an outline balances on a finger: the place to hold it by. */
export function heartOf(outline: Outline): Spot {
  const weigh = (axis: 'x' | 'y') =>
    sum(sides(outline).map(({ from, to }) => cross(from, to) * (from[axis] + to[axis]))) / (6 * areaOf(outline));
  return { x: weigh('x'), y: weigh('y') };
}

/** The box round an outline: its middle and its size. */
export function boxOf(outline: Outline) {
  const span = (axis: 'x' | 'y') => {
    const places = outline.map(corner => corner[axis]);
    const [least, most] = [Math.min(...places), Math.max(...places)];
    return { middle: (least + most) / 2, size: most - least };
  };
  const [across, down] = [span('x'), span('y')];
  return { x: across.middle, y: down.middle, width: across.size, height: down.size };
}

function holds(outline: Outline, { x, y }: Spot) {
  const over = sides(outline).filter(({ from, to }) => from.y > y !== to.y > y);
  const left = over.filter(({ from, to }) => x > from.x + ((y - from.y) / (to.y - from.y)) * (to.x - from.x));
  return left.length % 2 === 1;
}

/** In parts of a box, from its middle outwards. */
const STEPS = Array.from({ length: 21 }, (_, i) => ((i % 2 ? 1 : -1) * Math.ceil(i / 2)) / 21);

/** Where in an outline is the most room, and how far it reaches. */
export function roomiest(outline: Outline): Spot & { reach: number } {
  const { x, y, width, height } = boxOf(outline);
  return STEPS.flatMap(across => STEPS.map(down => ({ x: x + across * width, y: y + down * height })))
    .filter(spot => holds(outline, spot))
    .map(spot => ({ ...spot, reach: Math.min(...sides(outline).map(({ from, to }) => offLine(spot, from, to))) }))
    .reduce((most, room) => (room.reach > most.reach + NEAR ? room : most));
}

/**
 * Cuts from the middle to the rim, clockwise from the first corner. Shares are shares of the area, so that [1, 1, 1] is
 * equal in any shape, and [1, 3, 1] in none.
 */
function fan(whole: Outline, shares: readonly number[]): Outline[] {
  const middle = heartOf(whole);
  const size = areaOf(whole);
  const rim = [...whole, whole[0]];
  /** How much of the whole lies before each corner. */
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

/** Where each share begins and ends, when the whole is 1. */
const spans = (shares: readonly number[]) =>
  shares.map((_, i) => [i, i + 1].map(end => sum(shares.slice(0, end)) / sum(shares)));

/** The spot on a circle after this share of a turn, from the top and clockwise. */
export const onCircle = (turn: number, radius: number): Spot => ({
  x: radius * Math.sin(turn * 2 * Math.PI),
  y: -radius * Math.cos(turn * 2 * Math.PI),
});

/** Corners all round, as large as fits into a box of 1 by 1. */
function ring(corners: number, { high = 1, inner = 1 } = {}): Outline {
  const round = Array.from({ length: corners }, (_, i) => onCircle(i / corners, i % 2 ? inner : 1));
  const { x, y, width, height } = boxOf(round);
  const longer = Math.max(width, height);
  return round.map(corner => ({ x: (corner.x - x) / longer, y: ((corner.y - y) / longer) * high }));
}

/** A square that begins in the middle of its upper side: its quarters are squares. */
const WINDOW = [
  { x: 0, y: -0.5 },
  { x: 0.5, y: -0.5 },
  { x: 0.5, y: 0.5 },
  { x: -0.5, y: 0.5 },
  { x: -0.5, y: -0.5 },
];

const FANS = {
  circle: ring(96),
  oval: ring(96, { high: 0.62 }),
  triangle: ring(3),
  hexagon: ring(6),
  octagon: ring(8),
  star: ring(10, { inner: 0.52 }),
  window: WINDOW,
};
/** Their heights, when they are 1 wide. */
const STRIPS = { square: 1, rectangle: 0.62, bar: 0.16 };
export type Whole = keyof typeof FANS | keyof typeof STRIPS;

/** The parts of a whole; its longer side has this size. */
export function cut(whole: Whole, size: number, shares: readonly number[] = [1]): Outline[] {
  if (whole in STRIPS) return strips(size, size * STRIPS[whole as keyof typeof STRIPS], shares);
  const outline = FANS[whole as keyof typeof FANS].map(({ x, y }) => ({ x: x * size, y: y * size }));
  return fan(outline, shares);
}

/** One part by itself, as it lies in the whole: so much of it, after so much. Loose pieces need no turning then. */
export const slice = (whole: Whole, size: number, share: number, after = 0): Outline =>
  cut(whole, size, [after, share, 1 - after - share])[1];
