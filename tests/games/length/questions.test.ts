import { expect, test } from 'vitest';
import { larger } from '../../../src/games/length/eye';
import { inOrder } from '../../../src/games/length/order';
import { HIGH, LONG } from '../../../src/games/length/things';
import { drawnRuns } from '../../play/draws';

const sizes: Readonly<Record<string, number>> = { ...LONG, ...HIGH };

test('things to be put in order differ clearly in size, and are not in order at first', () => {
  for (const questions of drawnRuns(inOrder('farm'))) {
    for (const { things } of questions) {
      const lengths = things.map(name => sizes[name]);
      const rising = [...lengths].sort((one, other) => one - other);
      for (const [i, length] of rising.slice(1).entries()) expect(length / rising[i]).toBeGreaterThanOrEqual(1.25);
      expect(lengths).not.toEqual(rising);
      expect(lengths).not.toEqual(rising.reverse());
    }
    expect(new Set(questions.map(({ things }) => [...things].sort().join())).size).toBe(questions.length);
  }
});

test('questions for the larger and the smaller thing come in random order', () => {
  const orders = drawnRuns(larger('playground')).map(run => run.map(({ greater }) => greater));
  for (const order of orders) expect(order.filter(Boolean)).toHaveLength(3);
  expect(new Set(orders.map(String)).size).toBe(8);
});

test('the greater thing stands on the left as often as on the right', () => {
  const all = drawnRuns(larger('playground'), 6, 1000).flat();
  const onLeft = all.filter(({ greater, side }) => greater === (side === 'left'));
  expect(onLeft.length / all.length).toBeCloseTo(0.5, 1);
});
