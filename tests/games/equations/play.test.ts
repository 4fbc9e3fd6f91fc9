// What a child may do with fish beside the right way.
import { expect, test } from 'vitest';
import type { Thing } from '../../../src/widgets/stage';
import { nameOf } from '../../names';
import { child, open, ready } from '../atPlay';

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
