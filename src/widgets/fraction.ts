// A fraction as two numbers.
export type Fraction = readonly [over: number, under: number];

export const worth = ([over, under]: Fraction) => over / under;
