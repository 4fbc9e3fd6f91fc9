// What the games on groups and arrays: plates, nests, garden beds and tanks say.
export const words = {};
