// The activities of the games on fractions, loaded together when the first of them opens.
export { apples } from './apples';
export { equalBars } from './bars';
export { bridge } from './bridge';
export { sharing } from './cakes';
export { crayon } from './crayon';
export { equalParts } from './equal';
export { glasses } from './glasses';
export { nearer, pointTo } from './line';
export { missingPiece } from './missing';
export { namePart, tapPart } from './painted';
export { quarters } from './quarters';
export { signs } from './signs';
export { together } from './things';
