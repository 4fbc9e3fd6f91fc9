// What the rest of the app uses of the records.
export { challengeRecords } from './challenge';
export { learningTime, type Played } from './learningTime';
export { keepSending, logConnection } from './online';
export { outboxes } from './outbox';
export { practiceRecords, SET } from './practice';
