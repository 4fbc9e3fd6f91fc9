// Tests what a child can try out before it types its answer.
import { expect, test } from 'vitest';
import { child, open } from '../../play/atPlay';
import { nameOf } from '../../play/names';

test('a tap or drag lays things beside the answer, and the eraser takes the last one away', async () => {
  await open('ALP_02_G6level1');
  const count = () => child.level!.stage!.box.list.filter(thing => nameOf(thing).endsWith('-out')).length;
  const before = count();
  const place = child.named('place to try');
  await child.tap(place);
  await child.tap(place);
  expect(count()).toBe(before + 2);
  await child.drag(child.named('eraser'), place);
  expect(count()).toBe(before + 1);
});
