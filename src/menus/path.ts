// The winding path on which the games of a concept lie: its y at each x, for the ground and for the icons on it.
export const pathAt = (x: number) => 290 + 96 * Math.cos((x - 110) / 78);
