// What a child can do in the games on length besides answering right.
import { expect, test, vi } from 'vitest';
import { Card } from '../../../src/widgets/look/card';
import { TaskCard } from '../../../src/widgets/look/task';
import { middle } from '../../../src/widgets/stage/thing';
import { child, open, ready } from '../../play/atPlay';

test('a wrong number sends the foot back to its first place, and the child measures again', async () => {
  const { thing: foot } = await open('grade2_3level1');
  const start = middle(foot);
  while ((await ready()).thing === foot) await child.step();
  expect(middle(foot).x).toBeGreaterThan(start.x);

  const right = (await ready()).thing;
  const wrong = child.touchable().find(thing => thing instanceof Card && thing !== right)!;
  await child.tap(wrong);
  await ready();
  expect(middle(foot).x).toBeCloseTo(start.x, 0);
  expect((await ready()).thing).toBe(foot);
  expect(child.touchable()).not.toContain(wrong);
});

test('a full box takes no second thing', async () => {
  const { thing: first, to: box } = await open('grade2_2level1');
  await child.do({ thing: first, to: box });
  const laid = middle(first);
  const { thing: other } = await ready();
  const home = middle(other);
  await child.drag(other, box!);
  expect([first, other].map(middle)).toEqual([laid, home]);
});

test('after a wrong tap the right thing hops, and the task is not completed', async () => {
  const praised = vi.spyOn(TaskCard.prototype, 'complete');
  const { thing: right } = await open('length_MLG_1_1level1');
  const { y } = right;
  await child.tap(child.touchable().find(thing => thing !== right)!);
  await child.until(() => right.y < y - 10);
  await ready();
  expect(praised).not.toHaveBeenCalled();
});
