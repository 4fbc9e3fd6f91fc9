// All that the frog plays, fetched together when the first of its games opens.
export { comparing } from './comparing';
export { jumping, landing } from './jumps';
export { turning } from './sums';
