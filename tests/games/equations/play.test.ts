// What a child may do with fish and weights that the hand does not show.
import { expect, test } from 'vitest';
import type { Thing } from '../../../src/widgets/stage/stage';
import { middle } from '../../../src/widgets/stage/thing';
import { child, open, ready } from '../../play/atPlay';
import { nameOf } from '../../play/names';

test('a fish that comes after another has left the bowl finds a place of its own', async () => {
  await open('ALM_01_MCQ_G6level1');
  const tank = child.named('tank');
  const inBowl = () => child.touchable().filter(thing => nameOf(thing) === 'blue-fish');
  const tap = async (thing: Thing) => {
    await child.tap(thing);
    await ready();
  };
  for (let i = 0; i < 3; i++) await tap(tank);
  await tap(inBowl()[0]);
  await tap(tank);
  expect(new Set(inBowl().map(({ x, y }) => `${x}, ${y}`)).size).toBe(3);
});

test('things are laid on the balance and taken off it as fast as the child likes', async () => {
  const { thing: first } = await open('ALAS_01_G6level1');
  const things = child
    .touchable()
    .filter(thing => nameOf(thing) === nameOf(first))
    .slice(0, 4);
  const heights = () => things.map(thing => Math.round(middle(thing).y));
  const [start] = heights();
  const isOn = () => heights().map(y => y !== start);
  const before = isOn();
  for (const thing of things) await child.tap(thing);
  await child.wait(600);
  expect(isOn()).toEqual(before.map(one => !one));
  // The other things are still closing up.
  await child.tap(things[0]);
  await child.drag(things[1], before[0] ? child.named('right pan') : child.named('tray'));
  await child.tap(things[2]);
  await child.wait(600);
  expect(isOn()).toEqual([before[0], before[1], before[2], !before[3]]);
});
