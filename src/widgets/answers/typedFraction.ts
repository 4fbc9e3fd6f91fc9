// Accepts any equal fraction where the child types one.
import { areEqual, type Fraction } from '../../maths/fraction';
import type { Answer } from '../stage/stage';

/**
 * Judges a typed fraction again, since the number pad accepts only the expected numbers. `mostParts` is the largest denominator
 * allowed.
 */
export function accept(given: Answer, typed: Fraction, wanted: Fraction, mostParts = Number.POSITIVE_INFINITY) {
  const right = areEqual(typed, wanted) && typed[1] <= mostParts;
  return { ...given, right, typed, things: right ? [] : given.things };
}
