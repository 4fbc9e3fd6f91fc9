// What the games on shapes and everyday things say.
export const words = {};
