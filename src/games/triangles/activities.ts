// What the states on triangles play.
export { slices } from './congruence';
export { inequality } from './inequality';
export { thirdAngle } from './thirdAngle';
