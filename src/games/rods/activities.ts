// All that the games with rods play, fetched together when the first of them opens.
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
