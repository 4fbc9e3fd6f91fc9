// What a child can do in the games on ways besides going the right one.
import { expect, test, vi } from 'vitest';
import { Voice } from '../../../src/levels/voice';
import type { Friend } from '../../../src/widgets/friends/friend';
import { middle } from '../../../src/widgets/stage/thing';
import { child, open, reports, untilReported } from '../../play/atPlay';

test('on the board a wrong tick leads back to the start and is not counted', async () => {
  await open('sg15_1_3level1');
  const girl = child.named('girl');
  const { x, y } = girl;
  await child.tap(child.named('right'));
  await child.wait(300);
  expect(girl.x).toBeCloseTo(x + 72);
  await child.tap(child.named('tick'));
  await child.wait(2500);
  expect([girl.x, girl.y]).toEqual([x, y]);
  await untilReported();
  expect(reports[0].tries).toBe(1);
});

test('at the edge of the board an arrow does nothing, and the tick stays awake', async () => {
  await open('sg15_1_3level1');
  for (let i = 0; i < 3; i++) {
    await child.tap(child.named('up'));
    await child.wait(300);
  }
  expect(child.touchable()).toContain(child.named('tick'));
});

test('after a wrong thing the robot starts again from the middle, and it counts as a try', async () => {
  await open('sg15_2_3level1');
  const robot = child.named('robot') as Friend;
  const { x, y } = robot;
  // This leads to the ball, but the flag is asked for.
  for (const way of ['up', 'left']) {
    await child.tap(child.named(way));
    await child.wait(450);
  }
  expect(robot.x - middle(child.named('ball')).x).toBeCloseTo(70);
  await child.wait(2500);
  expect([robot.x, robot.y]).toEqual([x, y]);
  await untilReported();
  expect(reports[0].tries).toBe(2);
});

test('the voice is not cut off when the robot arrives', async () => {
  await open('sg15_2_3level1');
  const stop = vi.spyOn(Voice.prototype, 'stopVoice');
  vi.mocked(Voice.prototype.getVoice).mockReturnValue(new Promise(() => {}));
  await untilReported();
  await child.wait(1000);
  expect(stop).not.toHaveBeenCalled();
});
