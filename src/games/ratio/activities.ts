// All that the games on ratios play, fetched together when the first of them opens.
export { cake } from './party';
export { photoGame } from './shapes';
export { ratioTable } from './table';
