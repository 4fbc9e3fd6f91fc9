// Whole numbers: sums, factors, primes, the highest common factor and the lowest common multiple.

export const sum = (numbers: readonly number[]) => numbers.reduce((all, number) => all + number, 0);

export const isFactor = (factor: number, number: number) => number % factor === 0;

export const isPrime = (number: number) => {
  for (let factor = 2; factor * factor <= number; factor++) if (isFactor(factor, number)) return false;
  return number > 1;
};

export const highestCommonFactor = (one: number, other: number): number =>
  other ? highestCommonFactor(other, one % other) : one;

export const lowestCommonMultiple = (one: number, other: number) => (one * other) / highestCommonFactor(one, other);
