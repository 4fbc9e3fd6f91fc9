// All that the games on levels and the stall play, fetched together when the first of them opens.
export { finding, fromRiver, fromSteps, ontoRiver, ontoSteps } from './heights';
export { stall } from './stall';
