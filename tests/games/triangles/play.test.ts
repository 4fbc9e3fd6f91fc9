// What a child may do with the sticks that the hand does not show.
import { expect, test } from 'vitest';
import { Card } from '../../../src/widgets/look/card';
import { child, open, ready, reports, untilReported } from '../../play/atPlay';
import { nameOf } from '../../play/names';

test('in a sum of two sticks either may come first, and signs go where they are dragged', async () => {
  await open('GMLA_07_G7level1');
  while (reports.length < 3 || nameOf((await ready()).thing) !== '2') await child.step();
  const key = (digit: string) => child.touchable().findLast(thing => nameOf(thing) === digit)!;
  for (const digit of '325347426') {
    await child.tap(key(digit));
    if (digit !== '6') await child.tap(child.named('box'));
  }
  await child.tap(key('tick'));
  await ready();
  // After a drag the sign is among the keys again.
  await child.drag(key('>'), child.named('box'));
  expect(child.touchable().filter(thing => nameOf(thing) === '>')).toHaveLength(2);
});

test('sticks that make no triangle are no mistake: they stay marked for another try, and the child can go back to them from their sums', async () => {
  await open('GMLA_07_G7level1');
  await untilReported(3);
  // The child measures all five sticks, then picks three of which two are too short for the longest.
  await child.until(() => child.level?.stage?.next());
  for (let i = 0; i < 5; i++) {
    await child.step();
    await ready();
  }
  for (const length of [2, 3, 11]) await child.tap(child.named(`stick ${length}`));
  const expectMarked = async () => {
    await ready();
    const marked = child.touchable().filter(thing => thing instanceof Card && thing.mood === 'focus');
    expect(marked.map(nameOf)).toEqual(['stick 2', 'stick 11', 'stick 3']);
  };
  await child.tap(child.named('tick'));
  await ready();
  await child.tap(child.named('again'));
  await expectMarked();
  await child.tap(child.named('tick'));
  while (nameOf((await ready()).thing) !== 'no') await child.step();
  await child.step();
  await expectMarked();
  await untilReported(4);
  expect(reports[3].tries).toBe(1);
});

test.each([
  ['GMLA_07_G7level1', 4],
  ['GMLA_05_G7level1', 2],
])('in %s everything can be measured in quick succession', async (state, count) => {
  const { thing } = await open(state);
  const others = child.touchable().filter(other => other !== thing && nameOf(other) !== 'tick');
  expect(others).toHaveLength(count - 1);
  const start = child.time;
  for (const one of [thing, ...others]) await child.tap(one);
  await ready();
  expect(child.time - start).toBeLessThan(2000);
});
