// All that the games on powers and rational numbers play, fetched together when the first of them opens.
import { inTurn } from '../activity';
import { numberCircles } from './circles';
import { numberLine } from './line';

export { squaresAndCubes } from './powers';

/** First three numbers on the line, then three in their circles. */
export const rationalNumbers = inTurn<'powers'>(
  numberLine,
  numberLine,
  numberLine,
  numberCircles,
  numberCircles,
  numberCircles,
);
