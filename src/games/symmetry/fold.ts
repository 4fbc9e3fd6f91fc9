// Folding figures: everything is calculated from their corners. A line is given by two spots on it.
import { between, distance, type Spot } from '../../maths/plane';
import type { Outline } from '../../maths/polygons';

export type Line = readonly [Spot, Spot];

const TINY = 1e-6;

/** Returns on which side of a line a spot lies: positive on one, negative on the other. */
const side = ([from, to]: Line, { x, y }: Spot) => (to.x - from.x) * (y - from.y) - (to.y - from.y) * (x - from.x);
export const isOn = (line: Line, spot: Spot) => Math.abs(side(line, spot)) < TINY * (1 + distance(...line));
const isSame = (one: Spot, other: Spot) => distance(one, other) < TINY * 100;

function mirrored(spot: Spot, line: Line): Spot {
  const [from, to] = line;
  const far = (2 * side(line, spot)) / distance(from, to) ** 2;
  return { x: spot.x + far * (to.y - from.y), y: spot.y - far * (to.x - from.x) };
}

const edges = (outline: Outline): Line[] => outline.map((spot, i) => [spot, outline[(i + 1) % outline.length]]);

/** Returns the spot where a line meets an edge, if it does. */
function meeting(line: Line, [from, to]: Line): Spot[] {
  const [one, other] = [side(line, from), side(line, to)];
  if (isOn(line, from)) return [from];
  if (isOn(line, to) || one * other > 0) return [];
  return [between(from, to, one / (one - other))];
}

/** Returns the part of a figure on one side of a line. */
export const half = (outline: Outline, line: Line, on: 1 | -1): Outline =>
  edges(outline).flatMap(edge => {
    const [from] = edge;
    const isInside = side(line, from) * on > 0 || isOn(line, from);
    return [...(isInside ? [from] : []), ...meeting(line, edge).filter(spot => spot !== from)];
  });

/** Returns whether the figure folds onto itself along the line. */
export function foldsAlong(outline: Outline, line: Line): boolean {
  const all = edges(outline);
  const has = (from: Spot, to: Spot) =>
    all.some(([one, other]) => (isSame(one, from) && isSame(other, to)) || (isSame(one, to) && isSame(other, from)));
  return all.every(([from, to]) => has(mirrored(from, line), mirrored(to, line)));
}

/** Returns the piece of a line that crosses a figure, from its first to its last meeting with the outline. */
export function across(outline: Outline, line: Line): Line | undefined {
  const [from, to] = line;
  const along = ({ x, y }: Spot) => (x - from.x) * (to.x - from.x) + (y - from.y) * (to.y - from.y);
  const met = edges(outline)
    .flatMap(edge => meeting(line, edge))
    .sort((one, other) => along(one) - along(other));
  return met.length > 1 ? [met[0], met.at(-1)!] : undefined;
}

/** Returns all lines along which a figure folds onto itself, from edge to edge. */
export function foldLines(outline: Outline): Line[] {
  const sum = outline.reduce((one, other) => ({ x: one.x + other.x, y: one.y + other.y }));
  const middle = { x: sum.x / outline.length, y: sum.y / outline.length };
  const found: Line[] = [];
  // Such a line goes through the middle, and meets the outline in a corner or halfway between two.
  for (const end of edges(outline).flatMap(([from, to]) => [from, between(from, to)])) {
    const line: Line = [middle, end];
    if (isSame(middle, end) || found.some(known => isOn(known, middle) && isOn(known, end))) continue;
    if (foldsAlong(outline, line)) found.push(across(outline, line)!);
  }
  return found;
}
