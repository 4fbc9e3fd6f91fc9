// What the games on factors, multiples and primes say.
export const words = {};
