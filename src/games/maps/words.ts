// What the games on maps say.
export const words = {};
