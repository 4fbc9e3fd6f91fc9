// What a child may do in the games on weight beside the right way.
import { expect, test } from 'vitest';
import { middle } from '../../../src/widgets/waiting';
import { child, open, ready, reports } from '../atPlay';

test('a weight is laid on the balance by a tap, and taken back by another', async () => {
  const { thing: right } = await open('grade3_3Alevel1');
  const wrong = child.touchable().find(weight => weight !== right)!;
  const home = middle(wrong);
  await child.tap(wrong);
  await ready();
  expect(middle(wrong).y).toBeLessThan(home.y - 100);
  await child.tap(wrong);
  await ready();
  expect(middle(wrong).x).toBeCloseTo(home.x, 0);
});

test('when the wrong weights lie there, the way on is to take them off', async () => {
  await open('grade3_3Alevel1', '4');
  const weights = child.touchable();
  for (const weight of weights) {
    await ready();
    if (child.touchable().includes(weight)) await child.tap(weight);
  }
  while (!reports.length) await child.step();
});
