// All that the lockers play, fetched together when the first of them opens.
export { grid } from './grid';
export { strips } from './strips';
export { wheels } from './wheels';
