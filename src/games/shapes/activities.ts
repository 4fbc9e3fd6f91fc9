// The activities of the games on shapes and everyday things, loaded together when the first of them opens.
export { inTurn } from '../activity';
export { angles } from './angles';
export { circles } from './circles';
export { eraser } from './eraser';
export { everydayThings } from './everyday';
export { curvesAndLines, polygonParts } from './lines';
export { whichSolid, whichThing } from './one';
export { shapes } from './search';
export { drumRides, everydayRides } from './slope';
export { wheels } from './wheels';
