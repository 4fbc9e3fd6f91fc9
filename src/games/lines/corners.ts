// Angles where lines cross. What two of them are to each other follows from where their arms point.
import type { Angle } from '../../maths/angle';
import { direction, distance, wrap } from '../../maths/plane';
import type { Spot } from '../../widgets/stage/stage';
import type { anglePairs } from '../../words/angles';

/** An angle and its corner; it opens against the clock from its first arm. */
export interface Corner extends Angle {
  at: Spot;
  /** It lies between two lines that another one crosses. */
  isInner: boolean;
}
export type Pair = keyof typeof anglePairs;

/** All angles between neighbouring arms, which are named round the spot. */
const anglesAt = (at: Spot, arms: readonly number[], inner: number | undefined): Corner[] =>
  arms.map((first, i) => {
    const turn = wrap(arms[(i + 1) % arms.length] - first);
    const isInner = inner !== undefined && [first, first + turn].some(arm => isLevel(arm - inner));
    return { at, first: wrap(first), sense: 1, turn, isInner };
  });

/** Those at one spot, or at two that are joined by an arm. */
export const cornersAt = (spots: readonly Spot[], arms: readonly number[]): Corner[] =>
  spots.flatMap(spot => {
    const other = spots.find(other => other !== spot);
    return anglesAt(spot, arms, other && direction(spot, other));
  });

const isLevel = (degrees: number) => Math.abs(wrap(degrees + 1) - 1) < 0.01;
const isAlike = (one: Corner, other: Corner, turned: number) =>
  isLevel(other.first - one.first - turned) && isLevel(one.turn - other.turn);
const isHere = (one: Corner, other: Corner) => distance(one.at, other.at) < 1;

const isNext = (one: Corner, other: Corner) => isHere(one, other) && isLevel(other.first - one.first - one.turn);
const adjacent = (one: Corner, other: Corner) => isNext(one, other) || isNext(other, one);
const make = (sum: number) => (one: Corner, other: Corner) =>
  adjacent(one, other) && isLevel(one.turn + other.turn - sum);
const linear = make(180);
const opposite = (one: Corner, other: Corner) => isHere(one, other) && isAlike(one, other, 180);
const isAcross = (one: Corner, other: Corner, turned: number) => !isHere(one, other) && isAlike(one, other, turned);

export const isPair: Record<Pair, (one: Corner, other: Corner) => boolean> = {
  linear,
  opposite,
  oppositeAcute: (one, other) => opposite(one, other) && one.turn < 90,
  oppositeObtuse: (one, other) => opposite(one, other) && one.turn > 90,
  oppositeRight: (one, other) => opposite(one, other) && one.turn === 90,
  adjacent,
  adjacent180: linear,
  adjacent90: make(90),
  adjacentOnly: (one, other) => adjacent(one, other) && !linear(one, other),
  interior: (one, other) => one.isInner && other.isInner,
  exterior: (one, other) => !one.isInner && !other.isInner,
  corresponding: (one, other) => isAcross(one, other, 0),
  alternateInterior: (one, other) => one.isInner && isAcross(one, other, 180),
  alternateExterior: (one, other) => !one.isInner && isAcross(one, other, 180),
  sameSide: (one, other) => one.isInner && other.isInner && !isHere(one, other) && !isAcross(one, other, 180),
};

/** Every pair of a kind. */
export const pairsOf = (pair: Pair, corners: readonly Corner[]): [Corner, Corner][] =>
  corners.flatMap((one, i) =>
    corners
      .slice(i + 1)
      .filter(other => isPair[pair](one, other))
      .map((other): [Corner, Corner] => [one, other]),
  );
