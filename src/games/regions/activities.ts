// The activities of the games on areas within areas, surfaces and volumes, loaded together when the first of them opens.
export { inCircle, inShapes } from './areas';
export { cylinder } from './cylinder';
export { pythagoras } from './pythagoras';
export { surface } from './surface';
export { cuboid } from './volume';
