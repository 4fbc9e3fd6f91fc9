// What a child can do in the games on weight besides answering right.
import { expect, test } from 'vitest';
import { Card } from '../../../src/widgets/look/card';
import { middle } from '../../../src/widgets/stage/thing';
import { child, open, ready, untilReported } from '../../play/atPlay';

test('a weight is laid on the balance by a tap, and taken back by another', async () => {
  const { thing: right } = await open('grade3_3Alevel1');
  const wrong = child.touchable().find(weight => weight !== right)!;
  const home = middle(wrong);
  await child.tap(wrong);
  await ready();
  expect(middle(wrong).y).toBeLessThan(home.y - 100);
  await child.tap(wrong);
  await ready();
  expect(middle(wrong).x).toBeCloseTo(home.x, 0);
});

test('wrong weights can be taken off again', async () => {
  await open('grade3_3Alevel1', '4');
  const weights = child.touchable();
  for (const weight of weights) {
    await ready();
    if (child.touchable().includes(weight)) await child.tap(weight);
  }
  await untilReported();
});

test('kilograms and grams are typed and erased separately', async () => {
  await open('grade3_3B2level1');
  const boxes = () => child.touchable().filter(thing => thing instanceof Card && middle(thing).y < 400) as Card[];
  while (boxes().length < 2) await child.step();
  const [kilograms, grams] = boxes();
  const key = (place: number) => child.tap({ x: 103 + 65 * place, y: 498 });
  await child.tap(grams);
  for (const digit of [5, 0, 0, 7]) await key(digit);
  expect([kilograms.words, grams.words]).toEqual(['', '500']);
  await child.tap(kilograms);
  const eraser = { x: 830, y: 498 };
  await child.tap(eraser);
  expect(grams.words).toBe('500');
  await child.tap(grams);
  await child.tap(eraser);
  expect(grams.words).toBe('');
});

test('weights can be laid quickly, and a double tap lays a weight only once', async () => {
  await open('weight_MWG_2_2level1');
  const fruit = child.touchable().slice(0, 3);
  const start = child.time;
  for (const one of [fruit[0], fruit[0], ...fruit.slice(1)]) await child.tap(one);
  await ready();
  expect(child.time - start).toBeLessThan(800);
  expect(new Set(fruit.map(one => one.parentContainer)).size).toBe(1);
  expect(fruit.map(one => middle(one).y < 400)).toEqual([true, true, true]);
});

test('both things can be laid on the balance without waiting', async () => {
  const { thing } = await open('weight_MWG_1_1level1');
  const other = child.touchable().find(one => one !== thing)!;
  for (const one of [thing, other]) await child.tap(one);
  await ready();
  expect(thing.parentContainer).not.toBe(other.parentContainer);
});
