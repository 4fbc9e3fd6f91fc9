// What the games on angles and turns say.
export const words = {};
