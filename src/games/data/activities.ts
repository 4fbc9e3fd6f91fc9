// All that the data games play, fetched together when the first of them opens.
export { tallyGraph } from './tally';
export { toyGraph } from './toys';
