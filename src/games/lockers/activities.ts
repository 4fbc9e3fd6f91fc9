// The activities of the games on place value in lockers, loaded together when the first of them opens.
export { grid } from './grid';
export { strips } from './strips';
export { wheels } from './wheels';
