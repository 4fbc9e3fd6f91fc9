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
const isHere = (one: Corner, other: Corner) => distance(one.at, other.at) < 1;

const isNext = (one: Corner, other: Corner) => isHere(one, other) && isLevel(other.first - one.first - one.turn);
const adjacent = (one: Corner, other: Corner) => isNext(one, other) || isNext(other, one);
const make = (sum: number) => (one: Corner, other: Corner) =>
  adjacent(one, other) && isLevel(one.turn + other.turn - sum);
const linear = make(180);

/** Degrees that the first angle turns while it glides onto the other one. The other pairs are shown side by side. */
export const TURNED: Partial<Record<Pair, number>> = {
  opposite: 180,
  oppositeAcute: 180,
  oppositeObtuse: 180,
  oppositeRight: 180,
  corresponding: 0,
  alternateInterior: 180,
  alternateExterior: 180,
};
const covers = (pair: Pair, one: Corner, other: Corner) =>
  isLevel(other.first - one.first - TURNED[pair]!) && isLevel(one.turn - other.turn);
const isOpposite = (pair: Pair, one: Corner, other: Corner) => isHere(one, other) && covers(pair, one, other);
const isAcross = (pair: Pair, one: Corner, other: Corner) => !isHere(one, other) && covers(pair, one, other);

export const isPair: Record<Pair, (one: Corner, other: Corner) => boolean> = {
  linear,
  opposite: (one, other) => isOpposite('opposite', one, other),
  oppositeAcute: (one, other) => isOpposite('oppositeAcute', one, other) && one.turn < 90,
  oppositeObtuse: (one, other) => isOpposite('oppositeObtuse', one, other) && one.turn > 90,
  oppositeRight: (one, other) => isOpposite('oppositeRight', one, other) && one.turn === 90,
  adjacent,
  adjacent180: linear,
  adjacent90: make(90),
  adjacentOnly: (one, other) => adjacent(one, other) && !linear(one, other),
  interior: (one, other) => one.isInner && other.isInner,
  exterior: (one, other) => !one.isInner && !other.isInner,
  corresponding: (one, other) => isAcross('corresponding', one, other),
  alternateInterior: (one, other) => one.isInner && isAcross('alternateInterior', one, other),
  alternateExterior: (one, other) => !one.isInner && isAcross('alternateExterior', one, other),
  sameSide: (one, other) =>
    one.isInner && other.isInner && !isHere(one, other) && !isAcross('alternateInterior', one, other),
};

/** Every pair of a kind. */
export const pairsOf = (pair: Pair, corners: readonly Corner[]): [Corner, Corner][] =>
  corners.flatMap((one, i) =>
    corners
      .slice(i + 1)
      .filter(other => isPair[pair](one, other))
      .map((other): [Corner, Corner] => [one, other]),
  );
