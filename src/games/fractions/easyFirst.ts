// Draws some questions from a table that goes from easy to hard, and keeps their order.
import { type Random, shuffle } from '../chance';

export function easyFirst<Question>(table: readonly Question[], random: Random, rounds: number): Question[] {
  const drawn = new Set(shuffle([...table], random).slice(0, rounds));
  return table.filter(question => drawn.has(question));
}
