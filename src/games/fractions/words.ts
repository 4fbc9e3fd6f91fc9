// What the games on fractions, grades 1 to 6 say.
export const words = {};
