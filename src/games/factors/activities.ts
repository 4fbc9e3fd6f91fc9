// All that the games on factors, multiples and primes play, fetched together when the first of them opens.
export { fourParities, oneParity } from './pairs';
export { fourLengths, oneLength, prime } from './trays';
