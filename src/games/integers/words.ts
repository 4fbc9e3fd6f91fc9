// What the games on integers with counters say.
export const words = {};
