// Figures on squared paper, by their corners in whole units: the way round them step by step, and the squares inside.
import { between, distance } from '../../maths/plane';
import type { Outline } from '../../maths/polygons';
import type { Spot } from '../../widgets/stage/stage';

export const figure = (corners: string): Outline =>
  corners.split(' ').map(corner => {
    const [x, y] = corner.split(',').map(Number);
    return { x, y };
  });

/** Every spot on the way round, a unit apart; the last one is the first again. */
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

/** The middles of the unit squares inside, row by row. Sides lie level or stand upright. */
export function squaresIn(corners: Outline): Spot[] {
  const upright = corners
    .map((from, i) => [from, corners[(i + 1) % corners.length]] as const)
    .filter(([from, to]) => from.x === to.x);
  // On the way from the left edge of the paper, an odd number of sides lies before a square inside.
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
