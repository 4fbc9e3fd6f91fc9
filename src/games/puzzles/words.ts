// What the games on number puzzles say.
export const words = {};
