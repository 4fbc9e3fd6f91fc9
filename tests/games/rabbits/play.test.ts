// What a child can do in the games with hungry rabbits besides answering right.
import * as Phaser from 'phaser';
import { expect, test, vi } from 'vitest';
import { Card } from '../../../src/widgets/look/card';
import { middle } from '../../../src/widgets/stage/thing';
import { child, next, open, ready, reports, untilReported } from '../../play/atPlay';

/** The run with this seed begins with 6 + 2. */
const SEED = '37';

test('a tap gives the rabbit a carrot, and another tap takes it back', async () => {
  const { thing } = await open('unity5_1level1');
  const home = middle(thing);
  await child.tap(thing);
  await ready();
  expect(middle(thing).x).toBeLessThan(480);
  await child.tap(thing);
  await ready();
  expect(middle(thing)).toEqual(home);
});

test('the other carrots close the gap when one is taken back', async () => {
  const { thing: first } = await open('unity5_1level1', SEED);
  await child.tap(first);
  const { thing: second } = await ready();
  await child.tap(second);
  await ready();
  const place = middle(first);
  await child.tap(first);
  await ready();
  expect(middle(second)).toEqual(place);
});

test('extra carrots go back before all are counted', async () => {
  await open('unity6_1level1', '13');
  // The rabbit has six carrots, and wants eight.
  for (const x of [554, 638, 722]) {
    await child.tap({ x, y: 358 });
    await ready();
  }
  const { thing: tooMuch } = next();
  expect(middle(tooMuch).x).toBeLessThan(480);
  await child.tap({ x: 103 + 65 * 2, y: 498 });
  await child.tap({ x: 907, y: 498 });
  await child.wait(500);
  expect(reports).toHaveLength(1);
  expect(middle(tooMuch).x).toBeGreaterThan(480);
});

test('the answer can be written without moving a carrot', async () => {
  await open('unity8_1level1');
  const sum = child.level!.stage!.box.list.flatMap(thing => texts(thing)).join('');
  const [first, second] = sum
    .match(/(\d) *− *(\d)/)!
    .slice(1)
    .map(Number);
  await child.tap({ x: 103 + 65 * (first - second), y: 498 });
  await child.tap({ x: 907, y: 498 });
  expect(reports).toHaveLength(1);
});

test('after a wrong number the box is empty and the tick does nothing', async () => {
  await open('unity5_1level1');
  // No sum within ten has the answer 0.
  await child.tap({ x: 103, y: 498 });
  for (let tries = 1; tries < 3; tries++) {
    await child.tap({ x: 907, y: 498 });
    await ready();
  }
  await untilReported();
  expect(reports[0].tries).toBe(1);
});

test('a carrot can be taken back after a wrong number', async () => {
  const { thing } = await open('unity8_1level1');
  const home = middle(thing);
  await child.tap(thing);
  await ready();
  // Some carrots are always left, so 0 is wrong.
  await child.tap({ x: 103, y: 498 });
  await child.tap({ x: 907, y: 498 });
  await ready();
  await child.tap(thing);
  await ready();
  expect(middle(thing)).toEqual(home);
});

test('the hungry rabbit hums every ten seconds through all questions', async () => {
  const played = vi.spyOn(HTMLMediaElement.prototype, 'play').mockResolvedValue();
  const hums = () => played.mock.contexts.filter(sound => (sound as HTMLAudioElement).src.includes('rabbitHum')).length;
  await open('subtraction_NOAG_1_1level1');
  await child.wait(9000);
  expect(hums()).toBe(0);
  await untilReported();
  await child.wait(12_000);
  expect(hums()).toBe(2);
});

const texts = (thing: Phaser.GameObjects.GameObject): string[] => {
  if (thing instanceof Phaser.GameObjects.Text) return [thing.text];
  return thing instanceof Phaser.GameObjects.Container ? thing.list.flatMap(texts) : [];
};

test('the next rabbit can be fed while the last one takes its meal', async () => {
  await open('unity16_1level1');
  const start = child.time;
  let carrots = 0;
  for (; !(next().thing instanceof Card); carrots++) {
    await child.tap(next().thing);
    await ready();
  }
  expect(child.time - start).toBeLessThan(350 * carrots);
});
