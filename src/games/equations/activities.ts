// All that the games on equations play, fetched together when the first of them opens.
export { fish } from './fish';
export { weights } from './weights';
