// The activities of the games on weight, loaded together when the first of them opens.
export { comparing } from './comparing';
export * from './questions';
export { seesaw } from './seesaw';
export { weighing } from './weighing';
