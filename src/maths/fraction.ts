// A fraction as two numbers.
export type Fraction = readonly [over: number, under: number];

export const worth = ([over, under]: Fraction) => over / under;

/** 2/4 is as much as 1/2. */
export const alike = ([a, b]: Fraction, [c, d]: Fraction) => b > 0 && d > 0 && a * d === b * c;
