// All that is played at the market, fetched together when the first game opens.
export { market } from './market';
export { proportion } from './proportion';
