// What the games on triangles say.
export const words = {};
