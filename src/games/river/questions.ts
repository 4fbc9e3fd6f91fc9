// Draws the questions on levels above and below zero, and on the animals that are there.
import type { Before } from '../activity';
import { allNew, type Random, shuffle, some } from '../chance';

/** The friends that stand on the steps. */
export const THINGS = ['duck', 'dragon', 'elephant', 'crocodile', 'hedgehog'] as const;
export type Animal = 'perched' | 'flying' | 'fish';
export type Who = (typeof THINGS)[number] | Animal;

export interface Asked {
  who: Who;
  level: number;
}

const LEVELS: Record<Animal, readonly number[]> = {
  perched: [0, 1, 2, 3, 4, 5],
  flying: [1, 2, 3, 4, 5],
  fish: [-1, -2, -3, -4, -5],
};

/** Returns the levels that the first half of the game has not asked for. */
const free = (levels: readonly number[], before: Before) =>
  levels.filter(level => !before.some(asked => asked.level === level));

/** Draws friends on the steps, each at a different level. */
export function onSteps(random: Random, rounds: number, before: Before = []): Asked[] {
  const things = shuffle(random, THINGS);
  const levels = shuffle(random, free([...LEVELS.perched, ...LEVELS.fish], before));
  return things.slice(0, rounds).map((who, i) => ({ who, level: levels[i] }));
}

/** Draws a kingfisher on its branch, one in the air and a fish, each at a different level. */
export const atRiver = (random: Random, rounds: number): Asked[] =>
  allNew(
    () =>
      some<Animal>(random, ['perched', 'flying', 'fish'], rounds).map(who => ({
        who,
        level: random.pick([...LEVELS[who]]),
      })),
    ({ level }) => level,
  );

/** Returns birds and fish: one of each in every two questions, in any order. */
function inPairs(random: Random, rounds: number): ('perched' | 'fish')[] {
  const pairs = Array.from({ length: Math.ceil(rounds / 2) }, () =>
    shuffle<'perched' | 'fish'>(random, ['perched', 'fish']),
  );
  return pairs.flat().slice(0, rounds);
}

export function toRiver(random: Random, rounds: number, before: Before = []): Asked[] {
  const [perched, fish] = [LEVELS.perched, LEVELS.fish].map(levels => shuffle(random, free(levels, before)));
  const levels = { perched, fish };
  return inPairs(random, rounds).map(who => ({ who, level: levels[who].pop()! }));
}

export interface Finding {
  level: number;
  /** The levels of the birds. Two of them sit, and the third one flies. */
  birds: readonly number[];
  fish: readonly number[];
}

/** Draws three kingfishers and three fish, one of them at the asked level. */
export function inSight(random: Random, rounds: number): Finding[] {
  return toRiver(random, rounds).map(({ level }) => {
    const three = (levels: readonly number[]) => {
      const others = shuffle(
        random,
        levels.filter(other => other !== level),
      );
      return shuffle(random, [...(levels.includes(level) ? [level] : []), ...others].slice(0, 3));
    };
    const birds = three(LEVELS.perched);
    // The flying bird is never at zero, the height of the water.
    return { level, birds: birds[2] ? birds : birds.toReversed(), fish: three(LEVELS.fish) };
  });
}
