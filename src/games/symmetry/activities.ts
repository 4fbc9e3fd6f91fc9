// What the states on symmetry and reflection play.
export { halfFigure, quarterFigure } from './completing';
export { folding } from './folding';
export { reflections } from './mirrors';
export { turningSteps } from './steps';
export { same, sameAndHowOften } from './turning';
