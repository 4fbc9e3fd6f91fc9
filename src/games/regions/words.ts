// What the games on areas within areas, surfaces and volumes say.
export const words = {};
