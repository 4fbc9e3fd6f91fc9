// What a child can do in the games on shapes besides answering right.
import { expect, test, vi } from 'vitest';
import { DrawnLine } from '../../../src/games/shapes/drawn';
import { SHAPES } from '../../../src/games/shapes/plane';
import { Voice } from '../../../src/levels/voice';
import type { Thing } from '../../../src/widgets/stage/stage';
import { middle } from '../../../src/widgets/stage/thing';
import { child, open, ready, reports, untilReported } from '../../play/atPlay';

test('only a touch on the line itself marks it, and a second touch removes the mark', async () => {
  await open('sg8_1_2level1');
  const lines = child.touchable().filter(thing => thing instanceof DrawnLine);
  const marked = () => lines.filter(({ mood }) => mood === 'focus');
  // This spot is in the boxes of both sides of the roof.
  await child.tap({ x: 250, y: 90 });
  expect(marked()).toEqual([]);
  await child.tap(lines[0]);
  expect(marked()).toEqual([lines[0]]);
  await child.tap(lines[0]);
  expect(marked()).toEqual([]);
  expect(child.touchable()).not.toContain(child.named('tick'));
});

test('a touch on the middle of a line marks this line, however close the others lie', async () => {
  await open('sg8_1_2level1', '2');
  for (let question = 0; question < 6; question++) {
    await ready();
    const lines = child.touchable().filter(thing => thing instanceof DrawnLine);
    for (const line of lines) {
      await child.tap(line);
      expect(lines.filter(({ mood }) => mood === 'focus')).toEqual([line]);
      await child.tap(line);
    }
    await untilReported(question + 1);
  }
});

test('a wrong tick removes all marks and counts as a try', async () => {
  await open('sg4_2_1level1');
  await child.tap(child.named('pennant'));
  await child.tap(child.named('carton'));
  await child.tap(child.named('tick'));
  await child.wait(4000);
  expect(child.touchable()).not.toContain(child.named('tick'));
  await untilReported();
  expect(reports[0].tries).toBe(2);
});

test('the sponge rubs out only the shape on which it is dropped', async () => {
  // In this run a quarter circle, whose box is wider than the shape, lies beside a circle.
  await open('sg3_1_1level1', '6');
  for (let question = 0; question < 6; question++) {
    const { to } = await ready();
    const shapes = child.level!.stage!.box.list.filter(({ name }) => name in SHAPES) as Phaser.GameObjects.Container[];
    expect(shapes).toHaveLength(8);
    expect(shapes).toContain(to);
    for (const shape of shapes) {
      await child.drag(child.named('sponge'), shape);
      await ready();
      expect(shapes.filter(({ alpha }) => alpha < 1)).toEqual([shape]);
      await child.tap(shape);
    }
    await untilReported(question + 1);
  }
});

test('a shape that was rubbed out comes back with a tap', async () => {
  const { thing: sponge, to } = await open('sg3_1_1level1');
  const shape = to as Phaser.GameObjects.Container;
  await child.drag(sponge, shape);
  await child.wait(400);
  expect(shape.alpha).toBeLessThan(0.5);
  await child.tap(shape);
  expect(shape.alpha).toBe(1);
});

test('the wheel can be moved about, but not out of its place', async () => {
  await open('sg16_2_4level1');
  const wheel = child.level!.stage!.box.list.find(({ name }) => /wheel|circle/.test(name)) as Thing;
  const { y } = middle(wheel);
  await child.drag(wheel, { x: 950, y: 300 });
  expect(middle(wheel).x).toBeGreaterThan(500);
  expect(wheel.getBounds().right).toBeLessThan(760);
  expect(middle(wheel).y).toBeLessThanOrEqual(y);
});

test('the speaker repeats the first question even while the next ball is still rolling', async () => {
  await open('sg2_1_1level1');
  await untilReported();
  await child.until(() => child.level!.sceneCount === 2);
  await child.wait(100);
  const said = vi.mocked(Voice.prototype.getVoice).mock.calls.length;
  await child.tap({ x: 620, y: 23 });
  expect(vi.mocked(Voice.prototype.getVoice)).toHaveBeenCalledTimes(said + 1);
});
