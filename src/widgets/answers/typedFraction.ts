// A fraction that the child has typed: an equal one is right too.
import { areEqual, type Fraction } from '../../maths/fraction';
import type { Answer } from '../stage/stage';

/** The pad takes only the wanted numbers for right; other terms may be right as well. */
export function accept(given: Answer, typed: Fraction, wanted: Fraction, mostParts = Number.POSITIVE_INFINITY) {
  const right = areEqual(typed, wanted) && typed[1] <= mostParts;
  return { ...given, right, typed, things: right ? [] : given.things };
}
