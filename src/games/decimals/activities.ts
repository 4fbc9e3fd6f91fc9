// What the games on decimals play.
import { measuring, tenths, wholes } from './measure';

export { partOfDecimal } from './area';
export { comparingBoards } from './compare';
export { equalFractions } from './equal';
export { decimalBoard, hundredths } from './hundredths';
export { placeValue } from './places';
export { comparingLines, readingPoints, rounding } from './scale';
export { sharing } from './share';
export { giving, multiplying } from './times';

export const wholeByDecimal = measuring(wholes, { kinds: ['whole', 'strip', 'square'] });
/** A point needs digits on both sides. */
export const decimalByDecimal = measuring(tenths, { kinds: ['whole', 'strip'], empties: true, refused: /^\.|\.$/ });
