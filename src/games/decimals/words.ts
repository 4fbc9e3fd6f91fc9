// What the games on decimals say.
export const words = {};
