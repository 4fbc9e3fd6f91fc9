// What a child can do in the games on written methods besides answering right.
import { expect, test } from 'vitest';
import { Card } from '../../../src/widgets/look/card';
import type { Thing } from '../../../src/widgets/stage/stage';
import { Tick } from '../../../src/widgets/stage/tick';
import { child, next, open, ready, reports, untilReported } from '../../play/atPlay';
import { nameOf } from '../../play/names';

/** The boxes in which the child writes, from left to right. */
const boxes = () => child.touchable().filter((thing): thing is Card => thing instanceof Card && thing.width === 64);
const written = () => boxes().map(({ words }) => words);

/** Plays on until this many boxes are side by side. */
async function until(count: number) {
  while (boxes().length !== count) await child.step();
}

test('further keys replace the two digits of a long division in turn', async () => {
  await open('longdivision1');
  await until(2);
  for (const key of ['7', '8', '9']) await child.tap(child.named(key));
  expect(written()).toEqual(['9', '8']);
});

test('the eraser takes back the last of two digits', async () => {
  await open('longdivision1');
  await until(2);
  await child.tap(child.named('7'));
  const erase = child.named('erase');
  expect(written()).toEqual(['7', '']);
  await child.tap(erase);
  expect(written()).toEqual(['', '']);
});

test('the box of a long sum takes four digits', async () => {
  await open('longdivision5');
  const sum = () => child.touchable().find((thing): thing is Card => thing instanceof Card && thing.width > 200);
  while (!sum()) await child.step();
  for (const key of ['7', '8', '9', '5', '3']) await child.tap(child.named(key));
  expect(sum()?.words).toBe('7895');
});

test('the number of lit coins is the number to be written', async () => {
  await open('longdivision1');
  let number = '';
  while (!reports.length) {
    const { thing } = await ready();
    const things = child.level!.stage!.box.list as (Thing & { alpha: number })[];
    if (thing instanceof Tick) {
      const lit = things.filter(coin => /^coin-/.test(nameOf(coin)) && coin.alpha === 1);
      expect(lit).toHaveLength(Number(number));
      number = '';
    } else if (thing instanceof Card) number += thing.words;
    await child.step();
  }
});

test('coins are shared as fast as the child taps', async () => {
  await open('longdivision1');
  for (const coin of ['coin-10', 'coin-10', 'coin-10']) {
    expect(nameOf(next().thing)).toBe(coin);
    await child.tap(next().thing);
  }
  expect((await ready()).thing).toBeInstanceOf(Card);
});

test('a wrong digit of a step stays for a moment', async () => {
  await open('longdivision1');
  await until(1);
  const [box] = boxes();
  await child.tap(child.named('9'));
  await child.tap(child.named('tick'));
  await child.wait(300);
  expect(box.words).toBe('9');
  await ready();
  expect(box.words).toBe('');
});

test('the split factors of a long multiplication can be written at either side of the field', async () => {
  await open('longdivision5');
  const [across, down] = child
    .texts()
    .flatMap(text => text.match(/^(\d+) × (\d+)$/)?.slice(1) ?? [])
    .map(([tens, ones]) => [`${tens}0`, ones]);
  for (const key of [...down, ...across].join('')) await child.tap(child.named(key));
  await child.tap(child.named('tick'));
  await ready();
  const right = child.named(across[0]);
  expect(right.x).toBeGreaterThan(child.named(down[0]).x);
  await untilReported();
  expect(reports[0].tries).toBe(1);
});
