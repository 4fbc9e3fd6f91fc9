// Sums of terms such as 7x² + 3y³: how many terms they have, and which terms are alike.
import { allNew, type Random, rising, shuffle } from '../chance';

/** A number times letters. Without letters it is the number itself. */
export interface Term {
  times: number;
  letters: string;
}
export type Sum = readonly Term[];

/** Returns a term as it is written, without its sign. */
export const unsigned = ({ times, letters }: Term) =>
  `${Math.abs(times) === 1 && letters ? '' : Math.abs(times)}${letters}`;
export const textOf = (sum: Sum) =>
  sum.map((term, i) => (term.times < 0 ? (i ? ' − ' : '−') : i ? ' + ' : '') + unsigned(term)).join('');

export const areAlike = ([one, other]: Sum) => one.letters === other.letters;

/** Returns the sum of two like terms, which is a single term. */
export const add = ([one, other]: Sum): Sum => [{ times: one.times + other.times, letters: one.letters }];

const PAIRS = ['xy', 'ab', 'mn'];
const POWERS = ['²', '³'];

function sumOf(count: number, random: Random): Sum {
  const [first, second] = random.pick(PAIRS);
  const power = () => random.pick(POWERS);
  const times = () => random.between(2, 10);
  const signed = () => times() * random.sign();
  switch (count) {
    // A single term may have many letters.
    case 1:
      return [{ times: times(), letters: random.pick([first + power(), first + second, first + power() + second]) }];
    case 2:
      return [
        { times: times(), letters: first + power() },
        { times: signed(), letters: second + power() },
      ];
    default:
      return [
        { times: times(), letters: first + power() },
        { times: signed(), letters: random.pick([second, first + second]) },
        { times: signed(), letters: '' },
      ];
  }
}

/** Draws sums of one, two and three terms, twice each. Each question has all sums that are still to come. */
export function sums(random: Random, rounds: number): Sum[][] {
  const all = rising(shuffle(random, [1, 1, 2, 2, 3, 3]), rounds, count => sumOf(count, random));
  return all.map((_, i) => all.slice(i));
}

/**
 * Draws pairs of terms, three of them alike and three not. Different terms may look alike: 3x and 3y, or 5x and 5x². No two
 * pairs have the same letters.
 */
export const couplesIn = (random: Random, rounds: number) =>
  allNew(
    () =>
      rising(shuffle(random, [true, true, true, false, false, false]), rounds, (alike): Sum => {
        const [first, second] = random.pick(PAIRS);
        const [letters, other] = shuffle(random, [first, second, `${first}²`, first + second]);
        const [one, two] = [random.between(2, 9), random.between(2, 9)];
        return [
          { times: one, letters },
          { times: two, letters: alike ? letters : other },
        ];
      }),
    couple => couple.map(({ letters }) => letters).sort(),
  );
