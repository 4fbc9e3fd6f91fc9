// The activities of the games on powers and rational numbers, loaded together when the first of them opens.
import { inTurn } from '../activity';
import { numberCircles } from './circles';
import { numberLine } from './line';

export { squaresAndCubes } from './powers';

/** Three questions on the number line, then three with circles. */
export const rationalNumbers = inTurn<'powers'>(
  numberLine,
  numberLine,
  numberLine,
  numberCircles,
  numberCircles,
  numberCircles,
);
