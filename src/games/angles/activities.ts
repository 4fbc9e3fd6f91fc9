// What the states on angles play.
export { kinds, makingOnBothSides, makingOnTheRight } from './making';
export { missing } from './missing';
export { reading } from './reading';
export { together } from './together';
