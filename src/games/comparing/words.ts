// What the games on comparing and ordering: the crocodile, the stairs, digit tiles say.
export const words = {};
