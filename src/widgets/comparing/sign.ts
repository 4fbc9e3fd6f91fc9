// The signs of comparing.
export const SIGNS = ['<', '=', '>'] as const;
export type Sign = (typeof SIGNS)[number];

/** The sign that is true between two numbers. */
export const signOf = (left: number, right: number): Sign => SIGNS[Math.sign(left - right) + 1];
