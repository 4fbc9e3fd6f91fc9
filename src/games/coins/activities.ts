// All that the coin games play, fetched together when the first of them opens.
export { reading, showing } from './numbers';
export { adding, overTen, takingAway } from './sums';
