// All that the games with counters play, fetched together when the first of them opens.
export { products, quotients } from './products';
export { mixed, sums } from './sums';
