// The activities of the games on comparing, ordering and place value, loaded together when the first of them opens.
export { bubbles } from './bubbles';
export { judged, more, sign } from './crocodile';
export { jars } from './jars';
export { lifts } from './lifts';
export { order } from './order';
export { rods } from './rods';
export { trays } from './trays';
