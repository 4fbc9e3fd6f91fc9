// Chance in the questions of a game: each play draws others, and a draw that finds nothing says so.
import type * as Phaser from 'phaser';

export type Random = Phaser.Math.RandomDataGenerator;

/** The entries of a list in random order; every order has the same chance. */
export function shuffle<Entry>(random: Random, list: readonly Entry[]): Entry[] {
  const all = [...list];
  for (let i = all.length - 1; i > 0; i--) {
    const other = random.between(0, i);
    [all[i], all[other]] = [all[other], all[i]];
  }
  return all;
}

/**
 * Things that are to be put in order, with `others` among them: neither in that order nor turned round, for then they would
 * only have to be pushed. Two have no third order.
 */
export function muddled<Entry>(random: Random, things: readonly Entry[], others: readonly Entry[] = []): Entry[] {
  const order = shuffle(random, [...things, ...others]);
  const row = order.filter(entry => things.includes(entry));
  const isSolved = [row, row.toReversed()].some(row => row.every((entry, i) => entry === things[i]));
  return isSolved && things.length > 2 ? muddled(random, things, others) : order;
}

/** So many entries of a list, none twice, in random order. */
export const some = <Entry>(random: Random, list: readonly Entry[], count: number) =>
  shuffle(random, list).slice(0, count);

/** For each question whether yes is right: about as often as no. */
export function yesAndNo(random: Random, rounds: number): boolean[] {
  const pairs = Array.from({ length: Math.ceil(rounds / 2) }, () => [true, false]);
  return some(random, pairs.flat(), rounds);
}

/** So many entries of a list, with one at most of those that are alike: 12 ÷ 4 is known from 12 ÷ 3. */
export const unlike = <Entry>(random: Random, list: readonly Entry[], count: number, like: (entry: Entry) => unknown) =>
  [...new Map(shuffle(random, list).map(entry => [like(entry), entry])).values()].slice(0, count);

/** The numbers of a question, in whatever order they are asked: 8 × 6 has those of 6 × 8. */
const numbersOf = (question: object) =>
  Object.values(question)
    .filter(value => typeof value === 'number')
    .sort((one, other) => one - other)
    .join();

/** Tells of question after question whether its numbers meet for the first time in a play. */
export function firstMeetings(before: readonly object[] = []): (question: object) => boolean {
  const known = new Set(before.map(numbersOf));
  return question => known.size < known.add(numbersOf(question)).size;
}

const MOST_TRIES = 1000;

/** Draws until something fits. */
export function find<Found>(make: () => Found | undefined): Found {
  for (let tries = 0; tries < MOST_TRIES; tries++) {
    const found = make();
    if (found !== undefined) return found;
  }
  throw new Error(`Nothing fits after ${MOST_TRIES} draws`);
}

/** A question for each round, none twice. `make` is told what is there already. */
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
 * Draws a play until none of its questions is known from another one, or from those asked before: 3 + 4 and 4 + 3 are given the
 * same name.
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

/** Different questions, harder from step to step. More rounds than steps stay at the last one. */
export const rising = <Step, Question>(
  steps: readonly Step[],
  rounds: number,
  make: (step: Step, isFirst: boolean) => Question | undefined,
): Question[] => different(rounds, made => make(steps[Math.min(made.length, steps.length - 1)], made.length === 0));
