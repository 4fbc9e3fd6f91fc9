// What the games on length say.
export const words = {};
