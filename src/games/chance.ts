// Draws random questions. A draw that finds nothing throws an error.
import type * as Phaser from 'phaser';

export type Random = Phaser.Math.RandomDataGenerator;

/** Returns the entries of a list in random order. Every order is equally likely. */
export function shuffle<Entry>(random: Random, list: readonly Entry[]): Entry[] {
  const all = [...list];
  for (let i = all.length - 1; i > 0; i--) {
    const other = random.between(0, i);
    [all[i], all[other]] = [all[other], all[i]];
  }
  return all;
}

/**
 * Shuffles things that the child will put in order, with `others` among them. They are never in the right or the reversed order,
 * where the child would only have to push them together, unless there are just two.
 */
export function muddled<Entry>(random: Random, things: readonly Entry[], others: readonly Entry[] = []): Entry[] {
  const order = shuffle(random, [...things, ...others]);
  const row = order.filter(entry => things.includes(entry));
  const isSolved = [row, row.toReversed()].some(row => row.every((entry, i) => entry === things[i]));
  return isSolved && things.length > 2 ? muddled(random, things, others) : order;
}

/** Returns `count` random entries of a list, none twice. */
export const some = <Entry>(random: Random, list: readonly Entry[], count: number) =>
  shuffle(random, list).slice(0, count);

/** Returns for each question whether yes is right. That is about as often as no. */
export function yesAndNo(random: Random, rounds: number): boolean[] {
  const pairs = Array.from({ length: Math.ceil(rounds / 2) }, () => [true, false]);
  return some(random, pairs.flat(), rounds);
}

/** Returns `count` random entries, at most one of each kind: 12 ÷ 4 is easy after 12 ÷ 3. */
export const unlike = <Entry>(random: Random, list: readonly Entry[], count: number, like: (entry: Entry) => unknown) =>
  [...new Map(shuffle(random, list).map(entry => [like(entry), entry])).values()].slice(0, count);

/** Returns the numbers of a question in any order: 8 × 6 and 6 × 8 have the same. */
const numbersOf = (question: object) =>
  Object.values(question)
    .filter(value => typeof value === 'number')
    .sort((one, other) => one - other)
    .join();

/** Returns a function that tells whether the numbers of a question are new in this run. */
export function firstMeetings(before: readonly object[] = []): (question: object) => boolean {
  const known = new Set(before.map(numbersOf));
  return question => known.size < known.add(numbersOf(question)).size;
}

const MOST_TRIES = 1000;

/** Calls `make` until it finds something. */
export function find<Found>(make: () => Found | undefined): Found {
  for (let tries = 0; tries < MOST_TRIES; tries++) {
    const found = make();
    if (found !== undefined) return found;
  }
  throw new Error(`Found nothing in ${MOST_TRIES} draws`);
}

/** Makes a question for each round, none twice. `make` is given the questions so far. */
export function different<Question>(
  rounds: number,
  make: (made: readonly Question[]) => Question | undefined,
): Question[] {
  const made: Question[] = [];
  const known = new Set<string>();
  while (made.length < rounds) {
    const question = find(() => {
      const question = make(made);
      return question === undefined || known.has(JSON.stringify(question)) ? undefined : question;
    });
    known.add(JSON.stringify(question));
    made.push(question);
  }
  return made;
}

/**
 * Draws questions until none of them repeats another, or one from `before`. Questions with the same name count as equal, such as
 * 3 + 4 and 4 + 3.
 */
export const allNew = <Question>(
  draw: () => Question[],
  nameOf: (question: Question) => unknown,
  before: readonly Question[] = [],
): Question[] =>
  find(() => {
    const questions = draw();
    const all = [...before, ...questions];
    return new Set(all.map(question => String(nameOf(question)))).size === all.length ? questions : undefined;
  });

/** Makes different questions that get harder from step to step. Further rounds stay at the last step. */
export const rising = <Step, Question>(
  steps: readonly Step[],
  rounds: number,
  make: (step: Step, isFirst: boolean) => Question | undefined,
): Question[] => different(rounds, made => make(steps[Math.min(made.length, steps.length - 1)], made.length === 0));
