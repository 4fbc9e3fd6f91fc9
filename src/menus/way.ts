// The winding way on which the games of a concept lie. The ground is drawn with it, and the icons find their height on it.
export const wayAt = (x: number) => 290 + 96 * Math.cos((x - 110) / 78);
