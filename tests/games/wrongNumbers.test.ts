// Drawings that a wrong number has caused are removed, so that the child starts where it was.
import * as Phaser from 'phaser';
import { expect, test } from 'vitest';
import { Card } from '../../src/widgets/look/card';
import type { Thing } from '../../src/widgets/stage/thing';
import { Tick } from '../../src/widgets/stage/tick';
import { child, next, open, ready } from '../play/atPlay';
import { nameOf } from '../play/names';

/** The number of commands of an unused pen, which only set its style. */
const FRESH = 7;

/** Returns all that is on the stage, except cards and the tick, which may show what was wrong. */
const lying = (box: Phaser.GameObjects.Container): string[] =>
  box.list.flatMap(thing => {
    if (!(thing as Thing).visible) return [];
    if (thing instanceof Card || thing instanceof Tick) return 'card';
    if (thing instanceof Phaser.GameObjects.Container) return lying(thing);
    if (thing instanceof Phaser.GameObjects.Text) return thing.text;
    if (!(thing instanceof Phaser.GameObjects.Graphics)) return nameOf(thing as Thing) || thing.type;
    return `${Math.max(0, thing.commandBuffer.length - FRESH)} strokes`;
  });

test.for([
  ['a way round', 'sg24_1_4level1'],
  ['squares in a figure', 'sg24_2_4level1'],
  ['carrots', 'unity16_1level1'],
  ['counters', 'NS_INT_7_G6level1'],
  ['fish in tanks', 'unity15_1level1'],
])('a wrong number leaves no drawings behind: %s', async ([, state]) => {
  await open(state);
  const canType = () => child.touchable().some(thing => nameOf(thing) === '9');
  while (!(next().thing instanceof Tick && canType())) {
    await child.step();
    await ready();
  }
  // Waits for pieces that are still moving.
  await child.wait(1000);
  const { box } = child.level!.stage!;
  const before = lying(box).sort();
  await child.tap(child.named('erase'));
  await child.tap(child.named('9'));
  for (const thing of child.touchable()) if (thing instanceof Card && !thing.words) await child.tap(child.named('9'));
  await child.tap(child.named('tick'));
  await ready();
  await child.wait(1000);
  expect(child.level!.stage!.box).toBe(box);
  expect(lying(box).sort()).toEqual(before);
});
