// What the games on shapes that make a figure say.
export const words = {};
