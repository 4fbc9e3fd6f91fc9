// What the games on the coin machine: place value, adding, taking away and sharing say.
export const words = {};
