// What a child sees of an angle that it has turned wrongly.
import { expect, test } from 'vitest';
import { child, next, open, ready } from '../atPlay';

test('the hand shows the tick after the first turn only, not once more when the angle was wrong', async () => {
  await open('GMAN_01_G6level1');
  const pointing = () => child.level!.stage!.box.list.filter(({ name }) => name === 'hand');
  const { thing, to } = next();
  await child.drag(thing, [to!].flat().slice(0, 1));
  expect(pointing()).toHaveLength(1);
  await child.tap(child.named('tick'));
  await ready();
  expect(pointing()).toHaveLength(0);
  await child.step();
  expect(pointing()).toHaveLength(0);
});
