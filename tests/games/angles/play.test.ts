// What a child sees while it makes an angle.
import { expect, test } from 'vitest';
import { child, next, open, ready, reports, untilReported } from '../../play/atPlay';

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

test('an angle of 90 degrees is right on either side of the first arm', async () => {
  await open('GMAN_01_G6level1');
  await untilReported();
  await ready();
  // The second question asks for 90 degrees; on the dial the arm comes to lie at 270.
  await child.drag(child.named('second arm'), [{ x: 383, y: 500 }]);
  await child.tap(child.named('tick'));
  await child.until(() => reports.length > 1);
  expect(reports[1].tries).toBe(1);
});
