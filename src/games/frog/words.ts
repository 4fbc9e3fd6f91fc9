// What the games on the frog on the snake say.
export const words = {};
