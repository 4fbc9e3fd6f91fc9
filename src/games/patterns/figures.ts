// The geometry of matchstick figures that grow by a rule. A stick has length 1.
import { direction, type Spot, turned } from '../../maths/plane';
import { type Random, shuffle, some } from '../chance';

/** A figure of equal polygons. They stand apart, or each shares a side with the one before. With two corners the shape is a V. */
interface Pattern {
  corners: number;
  joined: boolean;
}

export type Stick = readonly [from: Spot, to: Spot];

/** The number of sticks in figure n: 3n for triangles that stand apart, 3n + 1 for squares in a chain. */
export const count = ({ corners, joined }: Pattern, n: number) => (joined ? (corners - 1) * n + 1 : corners * n);

/** The rule as it is written, such as "3n + 1". */
export const rule = ({ corners, joined }: Pattern) => (joined ? `${corners - 1}n + 1` : `${corners}n`);

/** The corners of a regular polygon on the given side, going round. */
function around([from, to]: Stick, corners: number): Spot[] {
  const spots = [from, to];
  let angle = Math.atan2(to.y - from.y, to.x - from.x);
  while (spots.length < corners) {
    angle -= (2 * Math.PI) / corners;
    const { x, y } = spots.at(-1)!;
    spots.push({ x: x + Math.cos(angle), y: y + Math.sin(angle) });
  }
  return spots;
}

const sides = (spots: readonly Spot[]): Stick[] => spots.map((spot, i) => [spot, spots[(i + 1) % spots.length]]);

/** The sticks of a chain: its first stick, then those that each further polygon adds. */
function chain(corners: number, shapes: number): Stick[][] {
  const first: Stick = [
    { x: 0, y: 1 },
    { x: 0, y: 0 },
  ];
  const parts: Stick[][] = [[first]];
  let shared = first;
  for (let i = 0; i < shapes; i++) {
    const [, ...added] = sides(around(shared, corners));
    parts.push(added);
    // A polygon with an odd number of corners has no opposite side. The chain turns left and right alternately, so that it stays level.
    const [from, to] = added[Math.floor((corners + (i % 2)) / 2) - 1];
    shared = [to, from];
  }
  return parts;
}

/** Returns the mean of all ends of the sticks. */
function heart(sticks: readonly Stick[]): Spot {
  const ends = sticks.flat();
  const mean = (axis: 'x' | 'y') => ends.reduce((sum, spot) => sum + spot[axis], 0) / ends.length;
  return { x: mean('x'), y: mean('y') };
}

const moved = (stick: Stick, right: number, down: number): Stick => {
  const move = ({ x, y }: Spot) => ({ x: x + right, y: y + down });
  return [move(stick[0]), move(stick[1])];
};

const BETWEEN = 0.45;

/** The sticks of figure n, step by step. A chain begins with a single stick; shapes that stand apart fill two rows. */
export function parts({ corners, joined }: Pattern, n: number): Stick[][] {
  if (joined) {
    const all = chain(corners, Math.max(n, 3));
    const [from, to] = [heart(all[1]), heart(all[3])];
    const slope = direction(from, to);
    const level = ([one, other]: Stick): Stick => [turned(one, slope), turned(other, slope)];
    return all.slice(0, n + 1).map(part => part.map(level));
  }
  const base: Stick = [
    { x: 0, y: 0 },
    { x: 1, y: 0 },
  ];
  const shape = corners === 2 ? sides(around(base, 3)).slice(1) : sides(around(base, corners));
  const { width, height } = boxOf(shape);
  return Array.from({ length: n }, (_, i) =>
    shape.map(stick => moved(stick, Math.floor(i / 2) * (width + BETWEEN), (i % 2) * (height + BETWEEN))),
  );
}

export function boxOf(sticks: readonly Stick[]) {
  const [xs, ys] = [sticks.flat().map(({ x }) => x), sticks.flat().map(({ y }) => y)];
  const [left, top] = [Math.min(...xs), Math.min(...ys)];
  return { left, top, width: Math.max(...xs) - left, height: Math.max(...ys) - top };
}

export interface Growing extends Pattern {
  /** The number of a later figure, whose sticks the child calculates. */
  far: number;
}

const APART = [2, 3, 4, 5].map(corners => ({ corners, joined: false }));
const CHAINS = [3, 5, 6, 8].map(corners => ({ corners, joined: true }));
const SQUARES = { corners: 4, joined: true };

/** Draws the patterns of a run: first shapes that stand apart, then chains. */
export const growing = (random: Random, rounds: number): Growing[] =>
  [...some(random, APART, 2), SQUARES, ...shuffle(random, CHAINS)]
    .slice(0, rounds)
    .map((pattern, round) => ({ ...pattern, far: random.between(5, Math.min(10, 6 + round)) }));
