// What the games on ratio say.
export const words = {};
