// What the games on rabbits and their carrots: adding, taking away, sharing say.
export const words = {};
