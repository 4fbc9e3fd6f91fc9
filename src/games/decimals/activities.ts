// What the games on decimals play.
export { comparingBoards } from './compare';
export { equalFractions } from './equal';
export { decimalBoard, hundredths } from './hundredths';
export { placeValue } from './places';
export { comparingLines, readingPoints, rounding } from './scale';
