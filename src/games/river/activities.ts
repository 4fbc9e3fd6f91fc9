// The activities of the games on levels above and below zero and on the fruit stall, loaded together when the first of them
// opens.
export { finding, fromRiver, fromSteps, ontoRiver, ontoSteps } from './heights';
export { stall } from './stall';
