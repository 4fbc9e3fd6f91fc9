// Angles where lines cross. The directions of their arms tell how two of them are related.
import type { Angle } from '../../maths/angle';
import { direction, distance, wrap } from '../../maths/plane';
import type { Spot } from '../../widgets/stage/stage';
import type { anglePairs } from '../../words/angles';

/** An angle and the spot of its corner. It opens anticlockwise from its first arm. */
export interface Corner extends Angle {
  at: Spot;
  /** The angle lies between the two lines that a third one crosses. */
  isInner: boolean;
}
export type AnglePair = keyof typeof anglePairs;

/**
 * Returns the angles between neighbouring arms. `arms` are directions, in order round the spot; `inner` is the direction of a
 * second spot.
 */
const anglesAt = (at: Spot, arms: readonly number[], inner: number | undefined): Corner[] =>
  arms.map((first, i) => {
    const turn = wrap(arms[(i + 1) % arms.length] - first);
    const isInner = inner !== undefined && [first, first + turn].some(arm => isZero(arm - inner));
    return { at, first: wrap(first), sense: 1, turn, isInner };
  });

/** Returns the angles at one spot, or at two spots that a line joins. */
export const cornersAt = (spots: readonly Spot[], arms: readonly number[]): Corner[] =>
  spots.flatMap(spot => {
    const other = spots.find(other => other !== spot);
    return anglesAt(spot, arms, other && direction(spot, other));
  });

/** Whether an angle is 0, or a full turn. */
const isZero = (degrees: number) => Math.abs(wrap(degrees + 1) - 1) < 0.01;
const shareCorner = (one: Corner, other: Corner) => distance(one.at, other.at) < 1;

/** Whether the second angle begins where the first one ends. */
const follows = (one: Corner, other: Corner) => shareCorner(one, other) && isZero(other.first - one.first - one.turn);
const adjacent = (one: Corner, other: Corner) => follows(one, other) || follows(other, one);
const adjacentWithSum = (sum: number) => (one: Corner, other: Corner) =>
  adjacent(one, other) && isZero(one.turn + other.turn - sum);
const linear = adjacentWithSum(180);

/** Degrees that the first angle turns while it glides onto the other one. The other pairs are shown side by side. */
export const TURNED: Partial<Record<AnglePair, number>> = {
  opposite: 180,
  oppositeAcute: 180,
  oppositeObtuse: 180,
  oppositeRight: 180,
  corresponding: 0,
  alternateInterior: 180,
  alternateExterior: 180,
};
const covers = (pair: AnglePair, one: Corner, other: Corner) =>
  isZero(other.first - one.first - TURNED[pair]!) && isZero(one.turn - other.turn);
const isOpposite = (pair: AnglePair, one: Corner, other: Corner) => shareCorner(one, other) && covers(pair, one, other);
const isAcross = (pair: AnglePair, one: Corner, other: Corner) => !shareCorner(one, other) && covers(pair, one, other);

export const isPair: Record<AnglePair, (one: Corner, other: Corner) => boolean> = {
  linear,
  opposite: (one, other) => isOpposite('opposite', one, other),
  oppositeAcute: (one, other) => isOpposite('oppositeAcute', one, other) && one.turn < 90,
  oppositeObtuse: (one, other) => isOpposite('oppositeObtuse', one, other) && one.turn > 90,
  oppositeRight: (one, other) => isOpposite('oppositeRight', one, other) && one.turn === 90,
  adjacent,
  adjacent180: linear,
  adjacent90: adjacentWithSum(90),
  adjacentOnly: (one, other) => adjacent(one, other) && !linear(one, other),
  interior: (one, other) => one.isInner && other.isInner,
  exterior: (one, other) => !one.isInner && !other.isInner,
  corresponding: (one, other) => isAcross('corresponding', one, other),
  alternateInterior: (one, other) => one.isInner && isAcross('alternateInterior', one, other),
  alternateExterior: (one, other) => !one.isInner && isAcross('alternateExterior', one, other),
  sameSide: (one, other) =>
    one.isInner && other.isInner && !shareCorner(one, other) && !isAcross('alternateInterior', one, other),
};

/** Returns all pairs of one kind. */
export const pairsOf = (pair: AnglePair, corners: readonly Corner[]): [Corner, Corner][] =>
  corners.flatMap((one, i) =>
    corners
      .slice(i + 1)
      .filter(other => isPair[pair](one, other))
      .map((other): [Corner, Corner] => [one, other]),
  );
