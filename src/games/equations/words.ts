// What the games on first equations: fish and scales say.
export const words = {};
