// The activities of the games on capacity, loaded together when the first of them opens.
export { filling } from './filling';
export { jarSum, toTheMark } from './jars';
export { measuring } from './measuring';
export { most } from './most';
export { inOrder } from './order';
export * from './pours';
export { shares } from './shares';
