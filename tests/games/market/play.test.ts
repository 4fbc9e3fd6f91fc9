// What a child sees on the trip to the market.
import { expect, test, vi } from 'vitest';
import { ShoppingList } from '../../../src/games/market/list';
import { child, open, reports } from '../atPlay';

test('the shopping list points to each purchase in turn', async () => {
  const turnTo = vi.spyOn(ShoppingList.prototype, 'turnTo');
  await open('conversion');
  while (!reports.length) await child.step();
  const done = turnTo.mock.calls.map(([done]) => done);
  expect(done).toEqual([...done].sort((one, other) => one - other));
  expect(new Set(done).size).toBe(8);
});
