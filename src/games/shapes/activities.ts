// All that the states on shapes and everyday things play, fetched together when the first of them opens.
export { everydayThings } from './everyday';
export { whichSolid, whichThing } from './one';
export { drumRides, everydayRides } from './slope';
