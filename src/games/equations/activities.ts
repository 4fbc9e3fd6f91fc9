// The activities of the games on equations, loaded together when the first of them opens.
export { fish } from './fish';
export { weights } from './weights';
