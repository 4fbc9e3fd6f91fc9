// A fraction as two numbers.
export type Fraction = readonly [over: number, under: number];

export const worth = ([over, under]: Fraction) => over / under;

/** Returns whether two fractions are equal, as 2/4 and 1/2 are. */
export const areEqual = ([a, b]: Fraction, [c, d]: Fraction) => b > 0 && d > 0 && a * d === b * c;
