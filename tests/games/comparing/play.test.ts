// What a child can do in the games on comparing besides answering right.
import { expect, test } from 'vitest';
import { Crocodile } from '../../../src/widgets/comparing/crocodile';
import type { Thing } from '../../../src/widgets/stage/stage';
import { middle } from '../../../src/widgets/stage/thing';
import { child, next, open, ready, reports, untilReported } from '../../play/atPlay';

test('every digit that is moved on the lifts counts as a try', async () => {
  await open('unity4_6_1level1');
  const { thing } = next();
  await child.step();
  await child.tap(thing);
  await untilReported();
  expect(reports[0].tries).toBe(4 + 1 + 2);
});

test('a digit on a lift is replaced by the next one', async () => {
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

test('the crocodile turns to the tapped box, even to a wrong one', async () => {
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

test('the next number can be laid while the boy is still on his way', async () => {
  const { thing } = await open('unity4_4_1level1');
  await child.tap(thing);
  expect(next().thing).not.toBe(thing);
});
