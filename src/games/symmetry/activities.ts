// The activities of the games on symmetry and reflection, loaded together when the first of them opens.
export { halfFigure, quarterFigure } from './completing';
export { folding } from './folding';
export { reflections } from './mirrors';
export { turningSteps } from './steps';
export { same, sameAndHowOften } from './turning';
