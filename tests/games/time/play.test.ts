// What a child can do with clock and calendar besides answering right.
import { expect, test } from 'vitest';
import { Card } from '../../../src/widgets/look/card';
import { middle, type Thing } from '../../../src/widgets/stage/thing';
import { pathOf } from '../../../src/widgets/stage/waiting';
import { child, next, open, ready, reports, untilReported } from '../../play/atPlay';
import { nameOf } from '../../play/names';

test('each hand turns by itself and follows the finger; after a wrong answer both go back', async () => {
  await open('grade7_2level1');
  while (child.level!.sceneCount < 4) await child.step();
  await ready();
  const [hour, minute] = ['hour hand', 'minute hand'].map(name => child.named(name));
  const start = [middle(hour), middle(minute)];
  const clock = hour.parentContainer;
  await child.drag(minute, { x: clock.x + 60, y: clock.y - 60 });
  expect(middle(hour)).toEqual(start[0]);
  const { x, y } = middle(minute);
  expect(x - clock.x).toBeCloseTo(clock.y - y, -1);

  await child.tap(child.named('tick'));
  await ready();
  expect(middle(minute).x).toBeCloseTo(start[1].x, 0);
  expect(child.touchable()).not.toContain(child.named('tick'));
  expect(reports).toHaveLength(3);
});

test('the tick works while another finger still touches a hand of the clock', async () => {
  await open('grade7_2level1', undefined, true);
  while (child.level!.sceneCount < 4) await child.step();
  await ready();
  await child.step();
  const { thing: minute, to } = await ready();
  await child.hold(minute, pathOf(to!).at(-1)!);
  await child.tap(child.named('tick'));
  await child.wait(1000);
  expect(reports).toHaveLength(4);
});

test('a number in its right place on the clock cannot be moved any more', async () => {
  await open('time_MTG_3_3level1');
  while (!(await ready()).to) await child.step();
  const { thing: number, to } = next();
  await child.drag(number, to as Thing);
  await ready();
  expect(child.touchable()).not.toContain(number);
});

test('the right number replaces a wrong one on the clock', async () => {
  await open('time_MTG_3_3level1');
  while (!(await ready()).to) await child.step();
  const { thing: number, to } = next();
  const wrong = child.touchable().find(other => other !== number && 'words' in other)!;
  await child.drag(wrong, to as Thing);
  await child.drag(number, to as Thing);
  await ready();
  expect(child.touchable()).toContain(wrong);
  expect(child.touchable()).not.toContain(number);
});

test('every tapped date counts as a try, and none can be tapped again', async () => {
  await open('grade6_1level1');
  const first = next().thing;
  await child.tap(first);
  const wrong = child
    .touchable()
    .find(date => date !== next().thing && date.parentContainer === first.parentContainer)!;
  await child.tap(wrong);
  await ready();
  expect(child.touchable()).not.toContain(first);
  expect(child.touchable()).not.toContain(wrong);
  await untilReported();
  expect(reports[0].tries).toBe(6);
});

test('tapping all numbers in a row does not put them in their right places on the clock', async () => {
  await open('grade7_1level1');
  await untilReported();
  await ready();
  const cards = child.touchable();
  for (const card of cards) await child.tap(card);
  await child.tap(child.named('tick'));
  await ready();
  expect(reports).toHaveLength(1);
});

test('the eraser empties the digital clock except for the given zero', async () => {
  await open('grade7_2level1');
  const boxes = () => child.touchable().filter(thing => thing instanceof Card && thing.y < 400);
  const empty = boxes();
  for (const key of ['7', '5', 'erase']) await child.tap(child.named(key));
  expect(empty.map(nameOf)).toEqual(empty.map(() => 'box'));
  await child.tap(child.named('7'));
  expect(nameOf(empty[0])).toBe('7');
  await untilReported(3);
  expect(reports[0].tries).toBe(1);
});

test('a wrong AM or PM cannot be chosen again', async () => {
  await open('Time_MT5_1_G5level1');
  while (child.level!.sceneCount < 4) await child.step();
  await ready();
  while (!['AM', 'PM'].includes(nameOf((await ready()).thing))) await child.step();
  await child.tap(child.named(nameOf(next().thing) === 'AM' ? 'PM' : 'AM'));
  await child.tap(child.named('tick'));
  await ready();
  expect(child.touchable()).not.toContain(child.named('tick'));
  await untilReported(4);
  expect(reports[3].tries).toBe(2);
});
