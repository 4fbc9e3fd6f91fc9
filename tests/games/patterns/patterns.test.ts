import { expect, test } from 'vitest';
import { count, parts } from '../../../src/games/patterns/figures';
import { apply, tables, textOf } from '../../../src/games/patterns/rules';
import { drawnRuns } from '../../play/draws';

const PATTERNS = [
  ...[2, 3, 4, 5].map(corners => ({ corners, joined: false })),
  ...[3, 4, 5, 6, 8].map(corners => ({ corners, joined: true })),
];

test.each(PATTERNS)('$corners corners, joined: $joined: as many sticks as the rule says, side by side', pattern => {
  for (let n = 1; n <= 10; n++) {
    const sticks = parts(pattern, n).flat();
    expect(sticks).toHaveLength(count(pattern, n));
    for (const [from, to] of sticks) expect(Math.hypot(to.x - from.x, to.y - from.y)).toBeCloseTo(1);
    const middles = sticks.map(([from, to]) => [from.x + to.x, from.y + to.y]);
    for (const [i, one] of middles.entries()) {
      for (const other of middles.slice(i + 1)) {
        expect(Math.hypot(one[0] - other[0], one[1] - other[1])).toBeGreaterThan(0.5);
      }
    }
  }
});

test('results are whole numbers that fit the table, all signs are asked, and no rule comes twice', () => {
  for (const asked of drawnRuns(tables)) {
    expect(new Set(asked.map(({ rule }) => textOf(rule))).size).toBe(asked.length);
    expect(new Set(asked.map(({ rule }) => rule.sign)).size).toBe(4);
    for (const { inputs } of asked.filter(({ rule }) => rule.sign === '×')) expect(inputs[2]).toBeLessThanOrEqual(2);
    for (const number of asked.flatMap(({ rule, inputs }) => inputs.map(m => apply(rule, m)))) {
      expect(Number.isInteger(number) && number > 0 && number <= 15).toBe(true);
    }
  }
});
