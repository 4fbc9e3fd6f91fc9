// What the games on the market, its money and proportions say.
export const words = {};
