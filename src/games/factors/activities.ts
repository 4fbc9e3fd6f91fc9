// The activities of the games on factors, multiples and primes, loaded together when the first of them opens.
export { commonFactor } from './common';
export { factorPuzzle } from './grid';
export { fourParities, oneParity } from './pairs';
export { fourTrains, oneTrain, twoTrains } from './trains';
export { fourLengths, oneLength, prime } from './trays';
