// The activities of the games on angles, loaded together when the first of them opens.
export { kinds, makingOnBothSides, makingOnTheRight } from './making';
export { missing } from './missing';
export { reading } from './reading';
export { together } from './together';
