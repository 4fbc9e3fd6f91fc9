// All that the games on ratios play, fetched together when the first of them opens.
export { cake } from './party';
export { ratioTable } from './table';
