// All that the time games play, fetched together when the first of them opens.
export { inTurn } from '../activity';
export { allDates, whichDay } from './dates';
export { stories } from './events';
export { missing } from './missing';
export { numbers, reading, setting } from './setting';
