// What the games on capacity say.
export const words = {};
