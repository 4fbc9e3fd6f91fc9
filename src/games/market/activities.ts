// The activities of the games at the market, loaded together when the first of them opens.
export { market } from './market';
export { proportion } from './proportion';
