// All that the number puzzles play, fetched together when the first of them opens.
export { sequence } from './sequence';
export { sides } from './sides';
