// The questions of the games with hungry rabbits.
import { describe, expect, test } from 'vitest';
import { draw } from '../../../src/games/activity';
import { dealing } from '../../../src/games/rabbits/dealing';
import { sharing } from '../../../src/games/rabbits/sharing';
import { sums } from '../../../src/games/rabbits/sums';
import { dice, drawnRuns } from '../../play/draws';

describe('sums', () => {
  test.each([
    ['plus', { first: 1, sum: 2 }],
    ['more', { first: 1, second: 1 }],
    ['minus', { left: 1, first: 2 }],
  ] as const)('"%s" stay within ten, and these numbers come this often at most: %o', (kind, often) => {
    const plays = drawnRuns(sums(kind, 'meadow')).map(run =>
      run.map(({ first, second }) => ({ first, second, sum: first + second, left: first - second })),
    );
    for (const run of plays) {
      for (const [name, most] of Object.entries(often)) {
        const numbers = run.map(sum => sum[name as keyof typeof sum]);
        for (const number of numbers)
          expect(numbers.filter(other => other === number).length).toBeLessThanOrEqual(most);
      }
      for (const { first, sum } of run) expect(kind === 'minus' ? first : sum).toBeLessThan(10);
      expect(run.every(({ second }) => second > 0)).toBe(true);
    }
    // Counting on or back by one is not all that a child does.
    const all = plays.flat();
    expect(all.filter(({ second }) => second === 1).length).toBeLessThan(0.4 * all.length);
  });

  test('no two have the same parts, in this level or the next', () => {
    for (const random of dice()) {
      const known = draw(sums('plus', 'meadow'), random, 4);
      const run = [
        ...known,
        ...draw(
          sums('more', 'meadow'),
          random,
          5,
          known.map(sum => ({ ...sum })),
        ),
      ];
      expect(new Set(run.map(({ first, second }) => [first, second].sort().join())).size).toBe(9);
      const left = draw(sums('minus', 'meadow'), random, 6);
      expect(new Set(left.map(({ first, second }) => [first - second, second].sort().join())).size).toBe(6);
    }
  });

  test('the rabbit never wants more than there is; one game always takes away two', () => {
    for (const random of dice()) {
      for (const { first, second } of draw(sums('minus', 'meadow'), random, 6)) expect(first).toBeGreaterThan(second);
      const run = draw(sums('minus', 'meadow', 2), random, 5);
      expect(new Set(run.map(({ first }) => first)).size).toBe(5);
      for (const { first, second } of run) expect([second, first >= 2]).toEqual([2, true]);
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
  for (const run of drawnRuns(activity, rounds)) {
    const parts = run.map(([carrots, by]) => `${carrots}: ${[by, Math.floor(carrots / by)].sort()}`);
    expect(new Set(parts).size).toBe(rounds);
  }
});
