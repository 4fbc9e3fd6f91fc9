// What a child writes in the games on groups and arrays.
import { expect, test } from 'vitest';
import { Card } from '../../../src/widgets/card';
import { child, open, reports } from '../atPlay';

test('the number above a bed tells its columns, the one on its left its rows', async () => {
  const { thing: patch } = await open('unity14_1level1');
  const boxes = child.level!.stage!.box.list.filter(thing => thing instanceof Card);
  const [above, beside] = boxes.sort((one, other) => one.y - other.y);
  expect(above.x).toBeGreaterThan(beside.x);
  while (!reports.length) await child.step();
  expect([above.words, beside.words]).toEqual(patch.name.match(/\d+/g));
});
