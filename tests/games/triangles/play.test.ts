// What a child may write about sticks beside what the hand would write.
import { expect, test } from 'vitest';
import { nameOf } from '../../names';
import { child, next, open, ready, reports } from '../atPlay';

test('in a sum of two sticks either may come first', async () => {
  await open('GMLA_07_G7level1');
  while (reports.length < 3 || nameOf((await ready()).thing) !== '2') await child.step();
  for (const key of ['3', '2', '5']) await child.tap(child.named(key));
  while (nameOf(next().thing) !== 'tick') {
    expect(nameOf(next().thing)).toMatch(/^\d$/);
    await child.step();
  }
  await child.step();
  expect(nameOf((await ready()).thing)).toBe('>');
});
