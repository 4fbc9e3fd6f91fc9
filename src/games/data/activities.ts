// The activities of the data games, loaded together when the first of them opens.
export { tallyGraph } from './tally';
export { toyGraph } from './toys';
