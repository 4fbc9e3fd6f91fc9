// What the games on clock, calendar, days and months say.
export const words = {};
