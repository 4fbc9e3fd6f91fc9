// The sums, products and quotients with counters, and the places where counters lie.
import { describe, expect, it, test } from 'vitest';
import { productsOf, quotientsOf, type SumKind, sumsOf, takingMixed } from '../../../src/games/integers/questions';
import type { Spot } from '../../../src/maths/plane';
import { type Calculation, resultOf } from '../../../src/maths/signed';
import { countTo, heapIn, linesIn, spotIn, spotOn } from '../../../src/widgets/counters/places';
import { drawnRuns } from '../../play/draws';

/**
 * Expects no task that is known from another one, such as 4 + 3 after 3 + 4, 7 − 5 after 7 − 2, 4 − 9 after 9 − 4, or 12 ÷ 3
 * after 12 ÷ 4.
 */
function expectNoneKnown(play: readonly Calculation[]) {
  const numbers = play.map(task => [task.first, task.second, resultOf(task)].map(Math.abs).sort().join());
  expect(new Set(numbers).size).toBe(play.length);
}

test.each<[SumKind, (task: Calculation) => boolean]>([
  ['like signs', ({ first, second }) => first * second > 0],
  ['more plus', task => task.first * task.second < 0 && resultOf(task) >= 0],
  ['more minus', task => task.first * task.second < 0 && resultOf(task) < 0],
  ['take plus', ({ first, second }) => first > 0 && second > 0],
  ['take minus', ({ first, second }) => first < 0 && second < 0],
])('sums with %s have such numbers and fit the board, and none is known from another', (kind, isSuch) => {
  for (const run of drawnRuns(sumsOf(kind))) {
    for (const task of run) {
      expect(isSuch(task), JSON.stringify(task)).toBe(true);
      const largest = Math.max(Math.abs(task.first), Math.abs(task.second), Math.abs(resultOf(task)) / 2);
      expect(largest).toBeLessThanOrEqual(16);
    }
    expectNoneKnown(run);
  }
});

test('the mixed game takes one number from itself, and has all pairs of signs except two plus', () => {
  for (const run of drawnRuns(takingMixed)) {
    expectNoneKnown(run);
    expect(run.filter(({ first, second }) => first === second)).toHaveLength(1);
    const signs = new Set(run.map(({ first, second }) => `${Math.sign(first)} ${Math.sign(second)}`));
    expect([...signs].sort()).toEqual(['-1 -1', '-1 1', '1 -1']);
  }
});

test('products and quotients are whole, with the signs of the game', () => {
  for (const [one, other] of [
    [1, 1],
    [1, -1],
    [-1, -1],
    [-1, 1],
  ] as const) {
    const [products, quotients] = [drawnRuns(productsOf([one, other])), drawnRuns(quotientsOf([one, other]))];
    for (const task of [...products, ...quotients].flat()) {
      expect([Math.sign(task.first), Math.sign(task.second)]).toEqual([one, other]);
      expect(Number.isInteger(resultOf(task))).toBe(true);
      expect(Math.abs(task.second)).toBeGreaterThan(1);
    }
    for (const run of products) expect(new Set(run.map(({ first }) => first)).size).toBe(6);
    for (const run of [...products, ...quotients]) expectNoneKnown(run);
    for (const run of products) expect(run.map(({ first }) => Math.abs(first))).toContain(1);
    for (const run of products) {
      expect(run.some(({ second }, i) => second === run[i + 1]?.second)).toBe(false);
      for (const { first, second } of run) expect(Math.abs(second)).toBeLessThanOrEqual(Math.abs(first) > 9 ? 4 : 8);
    }
    for (const run of quotients) expect(new Set(run.map(({ second }) => second)).size).toBe(6);
  }
});

describe('places', () => {
  const room = { width: 820, height: 276 };
  const lines = linesIn(room, 9, 4);

  it('count the places up to each of them', () => {
    for (let i = 0; i < 36; i++) expect(countTo(lines, spotIn(lines, i))).toBe(i + 1);
    expect(countTo(lines, { x: 0, y: 204 })).toBe(0);
  });

  it('lie apart and inside their room, in lines and in heaps', () => {
    const heap = heapIn(room, 9);
    // A heap lies on its tray.
    const low = ({ x, y }: Spot) => ({ x, y: y + room.height / 2 });
    for (const [{ pitch }, spots] of [
      [lines, Array.from({ length: 36 }, (_, i) => spotIn(lines, i))],
      [heap, Array.from({ length: 9 }, (_, i) => low(spotOn(heap, i)))],
    ] as const) {
      for (const [i, one] of spots.entries()) {
        expect(Math.abs(one.x) + pitch / 2).toBeLessThanOrEqual(room.width / 2 + 0.01);
        expect(Math.abs(one.y) + pitch / 2).toBeLessThanOrEqual(room.height / 2 + 0.01);
        for (const other of spots.slice(0, i))
          expect(Math.hypot(one.x - other.x, one.y - other.y)).toBeGreaterThan(pitch - 0.01);
      }
    }
  });
});
