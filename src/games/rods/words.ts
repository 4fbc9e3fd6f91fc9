// What the games on fractions as rods, grade 7 say.
export const words = {};
