// What the games on written division and multiplication say.
export const words = {};
