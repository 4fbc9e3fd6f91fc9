// The questions of the games with hungry rabbits.
import { describe, expect, test } from 'vitest';
import { draw } from '../../../src/games/activity';
import { dealing } from '../../../src/games/rabbits/dealing';
import { sharing } from '../../../src/games/rabbits/sharing';
import { sums } from '../../../src/games/rabbits/sums';
import { dice, drawnPlays } from '../../play/draws';

describe('sums', () => {
  test.each([
    ['plus', ({ first, second }) => first + second],
    ['more', ({ second }) => second],
    ['minus', ({ first, second }) => first - second],
  ] as [Parameters<typeof sums>[0], (sum: { first: number; second: number }) => number][])(
    '"%s" stay within ten, with another first number and another answer each time',
    (kind, answerOf) => {
      for (const play of drawnPlays(sums(kind, 'meadow'))) {
        expect(new Set(play.map(({ first }) => first)).size).toBe(6);
        expect(new Set(play.map(answerOf)).size).toBe(6);
        for (const { first, second } of play) expect(kind === 'minus' ? first : first + second).toBeLessThan(10);
        expect(play.every(({ second }) => second > 0)).toBe(true);
      }
    },
  );

  test('no two have the same parts, in this level or the next', () => {
    for (const random of dice()) {
      const known = draw(sums('plus', 'meadow'), random, 4);
      const play = [
        ...known,
        ...draw(
          sums('more', 'meadow'),
          random,
          5,
          known.map(sum => ({ ...sum })),
        ),
      ];
      expect(new Set(play.map(({ first, second }) => [first, second].sort().join())).size).toBe(9);
      const left = draw(sums('minus', 'meadow'), random, 6);
      expect(new Set(left.map(({ first, second }) => [first - second, second].sort().join())).size).toBe(6);
    }
  });

  test('the rabbit never wants more than there is; one game always takes away two', () => {
    for (const random of dice()) {
      for (const { first, second } of draw(sums('minus', 'meadow'), random, 6)) expect(first).toBeGreaterThan(second);
      const play = draw(sums('minus', 'meadow', 2), random, 5);
      expect(new Set(play.map(({ first }) => first)).size).toBe(5);
      for (const { first, second } of play) expect([second, first >= 2]).toEqual([2, true]);
    }
  });
});

test.each([
  ['the rabbits that can eat', sharing('whole', 'farm'), 6],
  ['those that eat of nine at most', sharing('whole', 'meadow', 9), 4],
  ['those that leave some', sharing('rest', 'farm'), 6],
  ['fewer of nine that leave some', sharing('rest', 'jungle', 9), 5],
  ['what each rabbit gets', dealing('shed'), 6],
])('%s are not known from an earlier division: 12 ÷ 3 and 12 ÷ 4', (_, activity, rounds) => {
  for (const play of drawnPlays(activity, rounds)) {
    const parts = play.map(([carrots, by]) => `${carrots}: ${[by, Math.floor(carrots / by)].sort()}`);
    expect(new Set(parts).size).toBe(rounds);
  }
});
