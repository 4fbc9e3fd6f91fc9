// What the games on tallies and bar graphs say.
export const words = {};
