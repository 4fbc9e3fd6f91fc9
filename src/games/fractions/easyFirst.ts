// Draws some questions from a table that goes from easy to hard, and keeps their order.
import { type Random, some } from '../chance';

export function easyFirst<Question>(table: readonly Question[], random: Random, rounds: number): Question[] {
  const drawn = new Set(some(random, table, rounds));
  return table.filter(question => drawn.has(question));
}
