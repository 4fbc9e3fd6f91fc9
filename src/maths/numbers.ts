// Whole numbers: sums, factors, primes, the greatest common divisor (gcd) and the least common multiple (lcm).

export const sum = (numbers: readonly number[]) => numbers.reduce((all, number) => all + number, 0);

export const isFactor = (length: number, things: number) => things % length === 0;

/** A prime number lies in lines of 1 or in a single line, never in a rectangle. */
export const isPrime = (things: number) => {
  for (let length = 2; length * length <= things; length++) if (isFactor(length, things)) return false;
  return things > 1;
};

/** The longest lines in which two numbers lie down without anything left over. */
export const highestFactor = (one: number, other: number): number => (other ? highestFactor(other, one % other) : one);

/** Where rows of such blocks meet. */
export const lowestMultiple = (one: number, other: number) => (one * other) / highestFactor(one, other);
