// Sums that are worked in columns end at the right number, and the right column decides which of two numbers is larger.
import { expect, test } from 'vitest';
import { ColumnSum, columnsOf, TEN, tellingColumn, worth } from '../../src/maths/columns';

function work(first: number, sign: 1 | -1, second: number) {
  const sum = new ColumnSum(first, sign, second);
  const steps: string[] = [];
  for (let step = sum.next(); step; step = sum.next()) {
    steps.push(`${step.does} ${step.value}`);
    sum.do(step);
    expect(Math.max(...sum.columns)).toBeLessThanOrEqual(TEN);
    expect(Math.min(...sum.columns)).toBeGreaterThanOrEqual(0);
  }
  return { worth: worth(sum.columns), steps, digits: sum.columns.every(count => count < TEN) };
}

test('every sum and difference of small numbers comes out right', () => {
  for (let first = 0; first <= 130; first++) {
    for (let second = 0; second <= 130; second++) {
      expect(work(first, 1, second)).toMatchObject({ worth: first + second, digits: true });
      if (second <= first) expect(work(first, -1, second)).toMatchObject({ worth: first - second, digits: true });
    }
  }
});

test.for([
  [7, 1, 5, ['drop 0', 'drop 0', 'drop 0', 'carry 0', 'drop 0', 'drop 0']],
  [20, -1, 2, ['change 1', 'take 0', 'take 0']],
  // The next column is empty, so a coin of the one after it is changed first.
  [504, -1, 5, ['take 0', 'take 0', 'take 0', 'take 0', 'change 2', 'change 1', 'take 0']],
] as const)('%i and %i times %i: each step follows from the last', ([first, sign, second, steps]) => {
  expect(work(first, sign, second).steps).toEqual(steps);
});

test.each([
  [646, 659, 1],
  [446, 646, 2],
  [777, 775, 0],
  [777, 777, -1],
])('%i and %i are told apart by column %i', (left, right, column) => {
  expect(tellingColumn(columnsOf(left), columnsOf(right))).toBe(column);
});
