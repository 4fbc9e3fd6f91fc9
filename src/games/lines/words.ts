// What the games on angles at crossing lines say.
export const words = {};
