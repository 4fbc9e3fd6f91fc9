// The activities of the games on angles at crossing lines, loaded together when the first of them opens.
export { oneSpot } from './oneSpot';
export { parallels } from './parallels';
