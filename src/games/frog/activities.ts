// The activities of the games with the frog on the snake, loaded together when the first of them opens.
export { comparing } from './comparing';
export { jumping, landing } from './jumps';
export { turning } from './sums';
