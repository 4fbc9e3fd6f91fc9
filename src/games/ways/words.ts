// What the games on ways on a board say.
export const words = {};
