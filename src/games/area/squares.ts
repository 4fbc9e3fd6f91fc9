// Figures on squared paper, given by their corners in whole units: the steps of the way round, and the squares inside.
import { between, distance } from '../../maths/plane';
import type { Outline } from '../../maths/polygons';
import type { Spot } from '../../widgets/stage/stage';

export const figure = (corners: string): Outline =>
  corners.split(' ').map(corner => {
    const [x, y] = corner.split(',').map(Number);
    return { x, y };
  });

/** Returns every spot on the way round, a unit apart. The last spot is the first one again. */
export const wayRound = (corners: Outline): Spot[] => [
  corners[0],
  ...corners.flatMap((from, i) => {
    const to = corners[(i + 1) % corners.length];
    const units = Math.round(distance(from, to));
    return Array.from({ length: units }, (_, n) => between(from, to, (n + 1) / units));
  }),
];
export const lengthRound = (corners: Outline) => wayRound(corners).length - 1;

const span = (places: readonly number[]) => {
  const least = Math.min(...places);
  return Array.from({ length: Math.max(...places) - least }, (_, i) => least + i);
};

/** Returns the middles of the squares inside, row by row. All sides must be level or upright. */
export function squaresIn(corners: Outline): Spot[] {
  const upright = corners
    .map((from, i) => [from, corners[(i + 1) % corners.length]] as const)
    .filter(([from, to]) => from.x === to.x);
  // Between the left edge of the paper and a square inside there is an odd number of sides.
  const isIn = ({ x, y }: Spot) =>
    upright.filter(([from, to]) => from.x < x && Math.min(from.y, to.y) < y && y < Math.max(from.y, to.y)).length %
      2 ===
    1;
  return span(corners.map(({ y }) => y)).flatMap(row =>
    span(corners.map(({ x }) => x))
      .map(place => ({ x: place + 0.5, y: row + 0.5 }))
      .filter(isIn),
  );
}
