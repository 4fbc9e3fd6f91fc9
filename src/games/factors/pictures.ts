// The drawings of the games on factors, multiples and primes.
import { pictures as drawn } from '../../../content/kit';

export const pictures = drawn({});
