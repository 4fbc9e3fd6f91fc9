// Chance in the questions of a game: each play draws others, and a draw that finds nothing says so.
import type * as Phaser from 'phaser';

export type Random = Phaser.Math.RandomDataGenerator;

/** Puts the entries of a list in random order, in place; every order has the same chance. */
export function shuffle<Entry>(list: Entry[], random: Random): Entry[] {
  for (let i = list.length - 1; i > 0; i--) {
    const other = random.between(0, i);
    [list[i], list[other]] = [list[other], list[i]];
  }
  return list;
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

/** A question for each round, none twice, harder from step to step. More rounds than steps stay at the last one. */
export function rising<Step, Question>(
  steps: readonly Step[],
  rounds: number,
  make: (step: Step, isFirst: boolean) => Question | undefined,
): Question[] {
  const made = new Map<string, Question>();
  while (made.size < rounds) {
    const [key, question] = find(() => {
      const question = make(steps[Math.min(made.size, steps.length - 1)], made.size === 0);
      const key = JSON.stringify(question);
      return question === undefined || made.has(key) ? undefined : ([key, question] as const);
    });
    made.set(key, question);
  }
  return [...made.values()];
}
