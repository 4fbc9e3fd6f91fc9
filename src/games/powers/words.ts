// What the games on squares, cubes and rational numbers say.
export const words = {};
