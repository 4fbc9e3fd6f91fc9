// The activities of the counting and sequence games, loaded together when the first of them opens.
export { bubbles } from './bubbles';
export { fish } from './fish';
export { choice, gaps, inOrder } from './gaps';
export { groups } from './groups';
export { mangoes } from './mangoes';
export { street } from './street';
export { tracing } from './tracing';
