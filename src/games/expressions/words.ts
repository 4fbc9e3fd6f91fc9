// What the games on terms and expressions say.
export const words = {};
