// The activities of the games with counters, loaded together when the first of them opens.
export { products, quotients } from './products';
export { mixed, sums } from './sums';
