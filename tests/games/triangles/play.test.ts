// What a child may write about sticks beside what the hand would write.
import { expect, test } from 'vitest';
import { Card } from '../../../src/widgets/card';
import { nameOf } from '../../names';
import { child, next, open, ready, reports } from '../atPlay';

test('in a sum of two sticks either may come first', async () => {
  await open('GMLA_07_G7level1');
  while (reports.length < 3 || nameOf((await ready()).thing) !== '2') await child.step();
  for (const key of ['3', '2', '5']) await child.tap(child.named(key));
  while (nameOf(next().thing) !== 'tick') {
    expect(nameOf(next().thing)).toMatch(/^\d$/);
    await child.step();
  }
  await child.step();
  expect(nameOf((await ready()).thing)).toBe('>');
});

test('sticks that make no triangle are no mistake, and stay marked for another try', async () => {
  await open('GMLA_07_G7level1');
  while (reports.length < 3) await child.step();
  // All five are measured; then three that are too short for the longest.
  await child.until(() => child.level?.stage?.next());
  for (let i = 0; i < 5; i++) {
    await child.step();
    await ready();
  }
  for (const length of [2, 3, 11]) await child.tap(child.named(`stick ${length}`));
  await child.tap(child.named('tick'));
  while (nameOf((await ready()).thing) !== 'no') await child.step();
  await child.step();
  await ready();
  const marked = child.touchable().filter(thing => thing instanceof Card && thing.mood === 'focus');
  expect(marked.map(nameOf)).toEqual(['stick 2', 'stick 11', 'stick 3']);
  while (reports.length < 4) await child.step();
  expect(reports[3].tries).toBe(1);
});
