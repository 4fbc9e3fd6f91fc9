// The activities of the games on the coin machine, loaded together when the first of them opens.
export { comparing } from './comparing';
export { addingDecimals, takingDecimals } from './decimals';
export { heaps } from './heaps';
export { reading, showing } from './numbers';
export { sharing } from './sharing';
export { adding, overTen, takingAway } from './sums';
