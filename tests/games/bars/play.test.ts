// Tests what else a child can do in the games with bars and pieces.
import { expect, test } from 'vitest';
import type { Thing } from '../../../src/widgets/stage/stage';
import { middle } from '../../../src/widgets/stage/thing';
import { child, next, open, ready, reports, untilReported } from '../../play/atPlay';
import { nameOf } from '../../play/names';

const solve = async () => {
  await untilReported();
};

test('after a wrong number of pieces was taken away, all return', async () => {
  await open('NSF_13_G6level1');
  const pieces = () => child.touchable().filter(thing => nameOf(thing) === 'piece');
  const places = () => pieces().map(piece => Math.round(middle(piece).x));
  const before = places();
  const tick: Thing = child.named('tick');
  const take = () => child.drag(pieces()[0], child.named('whole 2'));
  await take();
  if (next().thing === tick) await take();
  expect(places()).not.toEqual(before);
  await child.tap(tick);
  await ready();
  expect(places()).toEqual(before);
  await solve();
});

test('a wrong numerator counts as a try, a right one does not', async () => {
  await open('NSF_10_G6level1');
  await child.tap(child.named('0'));
  await child.tap(child.named('tick'));
  await solve();
  expect(reports[0].tries).toBe(2);
});

const comes = async (name: string) => {
  while (nameOf((await ready()).thing) !== name) await child.step();
};
const type = async (...names: string[]) => {
  for (const name of names) await child.tap(child.named(name));
  await ready();
};

test('in rows two equal fractions are asked for: each right one is a try, a wrong one is not', async () => {
  await open('NSF_5_G6level1');
  await untilReported(3);
  while (nameOf((await ready()).thing) !== 'tick') await child.step();
  await child.tap(child.named('erase'));
  await type('1', 'tick');
  await untilReported(4);
  expect(reports.map(({ tries }) => tries)).toEqual([1, 1, 1, 2]);
});

test('a repeated bar is read as an equal fraction, not as the printed one, and the sum goes on with cubes', async () => {
  await open('NSF_12_G6level1');
  await comes('4');
  await type('2', 'box', '3', 'tick');
  expect(nameOf(next().thing)).toBe('4');
  await untilReported(3);
  // This bar is 1/4, laid three times.
  await comes('3');
  await type('2', 'box', '8', 'tick');
  // The other bar has one coloured cube.
  expect(nameOf(next().thing)).toBe('1 cubes');
  await untilReported(4);
  expect(reports.map(({ tries }) => tries)).toEqual([1, 1, 1, 1]);
});

test.each([
  ['the bar of 1/2 shows 3/6', 'NSF_15_G6level1', '2', ['3', 'box', '6']],
  ['1/6 + 2/3 is 10/12', 'NSF_12_G6level1', '5', ['1', '0', 'box', '1', '2']],
  ['two of four cubes are 1/2', 'NSF_11_G6level1', '2', ['1', 'box', '2']],
  ['4/8 is 3/6', 'NSF_10_G6level1', '4', ['3', 'box', '6']],
])('an equal fraction with larger or smaller parts is right: %s', async (_, state, exact, typed) => {
  await open(state);
  await comes(exact);
  await type(...typed, 'tick');
  // After a wrong answer the same box would be next.
  expect(nameOf(next().thing)).not.toBe(exact);
  await untilReported(2);
  expect(reports.map(({ tries }) => tries)).toEqual([1, 1]);
});

test('where answers are counted in cubes, no smaller parts are accepted', async () => {
  await open('NSF_14_G6level1');
  await comes('1 cubes');
  await comes('1');
  await type('2', 'box', '6', 'tick');
  expect(nameOf(next().thing)).toBe('1');
});

test('a right fraction in any terms stays when the whole number beside it is wrong', async () => {
  await open('NSF_8_G6level1');
  await untilReported(4);
  // The question is 10/6 = 1 4/6.
  await comes('box');
  await comes('1');
  await type('5', 'box', '2', 'box', '3', 'tick');
  await type('1', 'tick');
  expect(reports[4].tries).toBe(2);
});

test('after a wrong fraction both of its numbers are asked again', async () => {
  await open('NSF_11_G6level1');
  await comes('1');
  await type('2', 'box', '3', 'tick');
  expect(child.touchable().filter(thing => nameOf(thing) === 'box')).toHaveLength(2);
});

test('bars with equal cubes are read in cubes: two of four are 2/4, not 1/2', async () => {
  await open('NSF_14_G6level1');
  await untilReported();
  await comes('2');
  await type('1', 'box', '2', 'tick');
  expect(nameOf(next().thing)).toBe('2');
});

test('a bar goes to the end of its row wherever it is dropped there; one that is long enough returns', async () => {
  await open('NSF_7_G6level1');
  const bar = () => next().thing;
  const [short, long] = [bar(), child.touchable().find(thing => nameOf(thing) === '6 cubes')!];
  const home = middle(long);
  await child.drag(long, { x: home.x, y: home.y + 30 });
  await ready();
  // The bar must be the same object, or the child wouldn't see it shake.
  expect(child.touchable()).toContain(long);
  expect(middle(long)).toEqual(home);
  const { x, y } = middle(short);
  await child.drag(short, { x, y: y + 30 });
  await ready();
  expect(middle(bar()).y).toBeLessThan(y);
});

test('single-digit boxes are tapped one by one, and a wrong answer counts as a try also where nothing is left', async () => {
  await open('NSF_13_G6level1');
  await untilReported(2);
  await comes('0');
  await type('5', '6');
  expect(nameOf(next().thing)).toBe('erase');
  await type('box', '7', 'tick');
  await untilReported(3);
  expect(reports[2]).toMatchObject({ scene: 3, tries: 2 });
});
