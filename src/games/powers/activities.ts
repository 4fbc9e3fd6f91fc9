// All that the games on powers and rational numbers play, fetched together when the first of them opens.
export { squaresAndCubes } from './powers';
