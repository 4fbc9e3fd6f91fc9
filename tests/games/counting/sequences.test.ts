import { describe, expect, test } from 'vitest';
import { type Grade, ordering, type Pattern, type Sequence, sequences } from '../../../src/games/counting/sequences';
import { drawnRuns } from '../../play/draws';

const LAST = { 1: 20, 2: 100, 3: 1000 };
const patterns: Pattern[] = [
  { length: 5, gaps: [[0], [2], [4]], extra: 1 },
  { length: 7, gaps: [[3], [6]], extra: 3 },
  {
    length: 9,
    gaps: [
      [0, 2, 4, 6, 8],
      [4, 5, 6, 7, 8],
    ],
    extra: 2,
  },
];

const fits = ({ numbers, gaps, cards }: Sequence, last: number) => {
  expect(Math.min(...numbers, ...cards)).toBeGreaterThanOrEqual(1);
  expect(Math.max(...numbers, ...cards)).toBeLessThanOrEqual(last);
  expect(new Set(cards).size, 'no card twice').toBe(cards.length);
  const missing = gaps.map(place => numbers[place]);
  expect(cards).toEqual(expect.arrayContaining(missing));
  // A card that fits no gap must not stand on the caterpillar either, or it would look right.
  const fitting = cards.filter(card => numbers.includes(card));
  if (missing.length > 2)
    for (const row of [fitting, fitting.toReversed()]) expect(row, 'in order').not.toEqual(missing);
  expect(fitting.sort()).toEqual(missing.sort());
};

describe.each([1, 2, 3] as Grade[])('sequences of grade %i', grade => {
  test.each(patterns)('with $length numbers and $extra extra cards', pattern => {
    for (const play of drawnRuns(random => sequences(random, grade, Array(6).fill(pattern)))) {
      expect(new Set(play.map(({ numbers }) => Math.min(...numbers) * 1e4 + Math.max(...numbers))).size).toBe(6);
      const missing = play.map(({ numbers, gaps }) => gaps.map(gap => numbers[gap]).sort((one, other) => one - other));
      expect(new Set(missing.map(String)).size, 'no two questions miss the same numbers').toBe(6);
      expect(new Set(play.map(({ gaps }) => String(gaps))).size).toBe(Math.min(6, pattern.gaps.length));
      for (const question of play) {
        fits(question, LAST[grade]);
        const [first, second] = question.numbers;
        expect(question.numbers).toEqual(question.numbers.map((_, place) => first + place * (second - first)));
        expect(question.cards).toHaveLength(question.gaps.length + pattern.extra);
      }
    }
  });
});

test('a run begins with small numbers', () => {
  const all = drawnRuns(random => sequences(random, 1, Array(6).fill(patterns[0])));
  const mean = (place: number) => all.reduce((sum, play) => sum + Math.min(...play[place].numbers), 0) / all.length;
  expect(mean(0)).toBeLessThan(3);
  expect(mean(5)).toBeGreaterThan(6);
});

test('numbers to put in order go from small to large, and no two questions use the same three digits', () => {
  for (const play of drawnRuns(random => ordering(random, 6))) {
    expect(new Set(play.map(({ numbers }) => numbers[0])).size).toBe(6);
    for (const question of play) {
      fits(question, 1000);
      expect(question.gaps).toHaveLength(6);
      expect([...question.numbers].sort((one, other) => one - other)).toEqual(question.numbers);
    }
  }
});
