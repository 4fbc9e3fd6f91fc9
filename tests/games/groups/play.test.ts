// How the games on groups and arrays take what a child writes and lays.
import { expect, test } from 'vitest';
import { Card } from '../../../src/widgets/look/card';
import { child, next, open, ready, reports, untilReported } from '../../play/atPlay';

test('the number above a bed is that of its columns, the one on its left that of its rows', async () => {
  const { thing: patch } = await open('unity14_1level1');
  const boxes = child.level!.stage!.box.list.filter(thing => thing instanceof Card);
  const [above, beside] = boxes.sort((one, other) => one.y - other.y);
  expect(above.x).toBeGreaterThan(beside.x);
  await untilReported();
  expect([above.words, beside.words]).toEqual(patch.name.match(/\d+/g));
});

test('all keys go to the tapped box of fish until the other one is tapped', async () => {
  await open('division_NODG_2_2level1');
  const boxes = () => child.touchable().filter((thing): thing is Card => thing instanceof Card && thing.y < 400);
  while (!boxes().length) await child.step();
  const [each, left] = boxes();
  await child.tap(each);
  for (const digit of [3, 5]) await child.tap({ x: 103 + 65 * digit, y: 498 });
  expect([each.words, left.words]).toEqual(['5', '']);
});

test('wrong numbers stay in their boxes to be corrected', async () => {
  await open('multiplication_NOMG_3_1level2');
  const boxes = () => child.touchable().filter((thing): thing is Card => thing instanceof Card && thing.y < 400);
  while (!boxes().length) await child.step();
  const written = boxes();
  const press = (x: number) => child.tap({ x, y: 498 });
  for (const _ of written) await press(103 + 65 * 9);
  await press(907);
  await child.until(() => boxes().length);
  expect(reports.map(({ pass }) => pass)).toEqual(['no']);
  expect(written.map(({ words }) => words)).toEqual(written.map(() => '9'));
});

test('a wrong sum stays until the next key replaces it', async () => {
  await open('unity12_2level1');
  const boxes = () => child.touchable().filter((thing): thing is Card => thing instanceof Card && thing.y < 400);
  while (!boxes().length) await child.step();
  const [each, ...others] = boxes();
  const sum = others.at(-1)!;
  while (!sum.words) await child.step();
  const right = sum.words;
  const press = (digit: string) => child.tap({ x: 103 + 65 * Number(digit), y: 498 });
  await press(each.words);
  await child.tap({ x: 907, y: 498 });
  await child.until(() => boxes().length);
  expect(sum.words).toBe(right + each.words);
  await press(right);
  expect(sum.words).toBe(right);
});

test.each(['unity11_2level1', 'unity12_3_1level1', 'unity14_2level1'])('in %s no quick tap is lost', async state => {
  const { thing } = await open(state);
  await child.tap(thing);
  // The first one is still on its way.
  expect(next().thing.name).toBe(thing.name);
});

test('a bed with two patches refuses a third one', async () => {
  await open('unity13_1level1');
  const patches = child.touchable().filter(({ name }) => name.startsWith('patch'));
  const home = patches[2].x + patches[2].y;
  for (const patch of patches) {
    await child.tap(patch);
    await ready();
  }
  expect(patches[2].x + patches[2].y).toBe(home);
  // Now it takes the place of another patch.
  await child.tap(patches[0]);
  await ready();
  await child.tap(patches[2]);
  await ready();
  expect(patches[2].x + patches[2].y).not.toBe(home);
});
