// What the games on symmetry and reflection say.
export const words = {};
