// The activities of the number puzzles, loaded together when the first of them opens.
export { sequence } from './sequence';
export { sides } from './sides';
