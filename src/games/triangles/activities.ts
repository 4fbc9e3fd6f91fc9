// The activities of the games on triangles, loaded together when the first of them opens.
export { slices } from './congruence';
export { inequality } from './inequality';
export { thirdAngle } from './thirdAngle';
