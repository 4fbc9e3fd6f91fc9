// All that the games on fractions play, fetched together when the first of them opens.
export { equalParts } from './equal';
export { missingPiece } from './missing';
