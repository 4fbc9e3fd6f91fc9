// The activities of the games on clock, calendar, days and months, loaded together when the first of them opens.
export { inTurn, numberedTurns } from '../activity';
export { abroad } from './abroad';
export { allDates, whichDay } from './dates';
export { beforeNoon, partOfDay } from './day';
export { toDigits, toHands } from './digital';
export { stories } from './events';
export { missing } from './missing';
export { elapsed, whenBegun, whenOver } from './passing';
export { race } from './race';
export { numbers, reading, setting } from './setting';
