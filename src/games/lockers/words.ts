// What the games on place value in lockers say.
export const words = {};
