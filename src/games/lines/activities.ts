// What the states on angles at crossing lines play.
export { oneSpot } from './oneSpot';
export { parallels } from './parallels';
