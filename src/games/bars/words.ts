// What the games on fractions as bars and pieces, grade 6 say.
export const words = {};
