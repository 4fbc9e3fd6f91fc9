// What the games on integers as levels: the river and the stall say.
export const words = {};
