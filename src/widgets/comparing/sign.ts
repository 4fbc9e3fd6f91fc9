// The signs that compare two numbers.
export const SIGNS = ['<', '=', '>'] as const;
export type Sign = (typeof SIGNS)[number];

/** Returns the true sign between two numbers. */
export const signOf = (left: number, right: number): Sign => SIGNS[Math.sign(left - right) + 1];
