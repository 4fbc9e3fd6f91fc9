// What a child may do in the games on comparing beside the right way.
import { expect, test } from 'vitest';
import { child, next, open, reports } from '../atPlay';

test('on the lifts every digit that is taken up counts as a try, also out of its place', async () => {
  await open('unity4_6_1level1');
  const { thing } = next();
  await child.step();
  await child.tap(thing);
  while (!reports.length) await child.step();
  expect(reports[0].tries).toBe(4 + 1 + 2);
});
