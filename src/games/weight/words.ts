// What the games on weight say.
export const words = {};
