// What the games on patterns and rules say.
export const words = {};
