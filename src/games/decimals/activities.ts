// The activities of the games on decimals, loaded together when the first of them opens.
import { measuring, tenths, wholes } from './measure';
import { colouring, improper, mixed } from './parts';

export { partOfDecimal } from './area';
export { cubeBars } from './bars';
export { filling } from './bucket';
export { cards } from './cards';
export { comparingBoards } from './compare';
export { equalFractions } from './equal';
export { decimalBoard, hundredths } from './hundredths';
export { layingChart, layingMoney } from './laying';
export { placeValue } from './places';
export { readingChart, readingMoney } from './reading';
export { comparingLines, readingPoints, rounding } from './scale';
export { sharing } from './share';
export { giving, multiplying } from './times';

export const wholeByDecimal = measuring(wholes, {
  desk: 'comet-desk',
  kinds: ['whole', 'strip', 'square'],
  follows: true,
});
/** "3." and ".5" are refused: a decimal point needs digits on both sides. */
export const decimalByDecimal = measuring(tenths, {
  desk: 'station-desk',
  kinds: ['whole', 'strip'],
  most: [
    { whole: 5, strip: 9 },
    { whole: 1, strip: 9 },
  ],
  empties: true,
  refused: /^\.|\.$/,
});
export const fractions = colouring('tower-desk', improper);
export const mixedNumbers = colouring('base-desk', mixed);
