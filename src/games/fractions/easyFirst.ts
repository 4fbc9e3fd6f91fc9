import { type Random, unlike } from '../chance';

/**
 * Draws questions from a table that goes from easy to hard, and keeps their order. Of questions that are `like` each other, at
 * most one is drawn.
 */
export function easyFirst<Question>(
  table: readonly Question[],
  random: Random,
  rounds: number,
  like: (question: Question) => unknown = question => question,
): Question[] {
  const drawn = new Set(unlike(random, table, rounds, like));
  return table.filter(question => drawn.has(question));
}
