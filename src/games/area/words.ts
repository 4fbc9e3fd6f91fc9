// What the games on perimeter and area say.
export const words = {};
