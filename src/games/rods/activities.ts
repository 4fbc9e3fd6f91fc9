// The activities of the games with rods, loaded together when the first of them opens.
export {
  addRods,
  divideByWhole,
  divideRods,
  divideWhole,
  likeSums,
  partOfRods,
  partsOfRods,
  takeRods,
  timesRods,
} from './sums';
export { wholeNumber } from './whole';
