// The activities of the games on ratios, loaded together when the first of them opens.
export { cake } from './party';
export { photoGame } from './shapes';
export { ratioTable } from './table';
