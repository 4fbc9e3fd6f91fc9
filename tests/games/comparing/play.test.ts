// What a child can do in the games on comparing besides answering right.
import { expect, test } from 'vitest';
import { Crocodile } from '../../../src/widgets/comparing/crocodile';
import type { Thing } from '../../../src/widgets/stage/stage';
import { middle } from '../../../src/widgets/stage/waiting';
import { child, next, open, ready, reports } from '../../play/atPlay';

test('on the lifts every digit that is taken up counts as a try, also out of its place', async () => {
  await open('unity4_6_1level1');
  const { thing } = next();
  await child.step();
  await child.tap(thing);
  while (!reports.length) await child.step();
  expect(reports[0].tries).toBe(4 + 1 + 2);
});

test('on the lifts a digit pushes out the one in its place', async () => {
  await open('unity4_6_1level1');
  const { thing: first, to } = next();
  const place = to as Thing;
  await child.step();
  await ready();
  const { thing: second } = next();
  await child.drag(second, place);
  await ready();
  expect([first.y, second.y].map(y => y === place.y)).toEqual([false, true]);
});

test('the crocodile turns to the box that was tapped, also to the wrong one', async () => {
  const { thing: right } = await open('unity4_1_1level1');
  const boxes = child.touchable();
  const crocodile = child.level!.stage!.box.list.find(thing => thing instanceof Crocodile)!;
  for (const box of [...boxes.filter(box => box !== right), right]) {
    await ready();
    await child.tap(box);
    await child.until(() => crocodile.sign !== '=');
    expect(crocodile.sign).toBe(middle(box).x < 480 ? '>' : '<');
  }
});

test('numbers go to their steps while the boy is still on his way', async () => {
  const { thing } = await open('unity4_4_1level1');
  await child.tap(thing);
  expect(next().thing).not.toBe(thing);
});
