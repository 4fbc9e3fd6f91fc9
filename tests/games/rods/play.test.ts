// Tests what else a child can do in the games with rods.
import type * as Phaser from 'phaser';
import { expect, test, vi } from 'vitest';
import { Rehearsal } from '../../../src/levels/rehearsal';
import { Card } from '../../../src/widgets/look/card';
import { middle, type Thing } from '../../../src/widgets/stage/thing';
import { Tick } from '../../../src/widgets/stage/tick';
import { child, next, open, ready, reports, untilReported } from '../../play/atPlay';

const named = (name: string) => child.touchable().find(thing => thing.name === name)!;
const key = (words: string) => child.touchable().find(thing => thing instanceof Card && thing.words === words)!;
const tap = (thing: Thing) => child.tap(middle(thing));
/** Plays on until a thing with this name is the next one to touch. */
const comes = async (name: string) => {
  while (next()?.thing.name !== name) await child.step();
};
const boxes = () => child.touchable().filter(thing => thing instanceof Card && thing.height === 52) as Card[];

test.for(['NSF_UNLSB_G7', 'NSF_DWF_G7', 'NSF_MLP_01_G7'])(
  '%s: a hint plays to its end on a smaller stage',
  async name => {
    await open(`${name}level1`);
    const solve = vi.spyOn(Rehearsal.prototype, 'solve');
    await child.tap({ x: 690, y: 23 });
    await child.until(() => solve.mock.settledResults.some(({ type }) => type === 'fulfilled'));
    expect(child.at).toBe('example');
  },
);

test('a rod of the wrong length returns to the shelf', async () => {
  await open('NSF_ADSB_G7level1');
  const { thing, to } = next();
  const wrong = named(thing.name === 'rod 10' ? 'rod 9' : 'rod 10');
  const home = middle(wrong);
  await child.drag(home, to!);
  await ready();
  expect(middle(wrong)).toEqual(home);
  expect(next().thing).toBe(thing);
});

test('the 1 is typed under the whole number, not into the answer', async () => {
  await open('NSF_DWF_G7level1');
  // The boxes of the answer would be on the right.
  expect(boxes().map(box => middle(box).x < 480)).toEqual([true]);
});

test('a fraction has its numerator above its denominator', async () => {
  await open('NSF_UNLAD_G7level1');
  await comes('1/3');
  const rods = (next().thing as Phaser.GameObjects.Container).list as Thing[];
  expect(rods.sort((one, other) => one.y - other.y).map(({ name }) => name)).toEqual(['rod 1', 'rod 3']);
});

test('after cancelling, the child brings the other rods into the answer in any order', async () => {
  await open('NSF_DFF_G7level1');
  await comes('3 × 1');
  const lower = next().thing;
  await tap(named('2 × 1'));
  await child.until(next);
  expect(child.touchable()).toEqual([lower]);
});

test('a wrong quotient of two fractions does not count as a try', async () => {
  await open('NSF_DFF_G7level1');
  while (!key('9')) await child.step();
  for (const [i, box] of boxes().entries()) {
    await tap(box);
    await tap(key('45'[i]));
  }
  await tap(child.touchable().find(thing => thing instanceof Tick)!);
  await ready();
  expect(reports).toEqual([]);
  await untilReported();
  expect(reports[0].tries).toBe(1);
});

// The second value is a fraction that has to be laid several times.
test.for([
  ['NSF_DFF_G7', '1/4'],
  ['NSF_UNLSB_G7', '1/2'],
])('%s: a tick before the rows are equally long resets them', async ([name, fraction]) => {
  await open(`${name}level1`);
  await comes(fraction);
  const first = middle(next().thing);
  await child.step();
  expect(middle(next().thing)).not.toEqual(first);
  await tap(child.touchable().find(thing => thing instanceof Tick)!);
  await ready();
  expect(middle(next().thing)).toEqual(first);
});

test('a fraction can be laid once too often', async () => {
  await open('NSF_UNLAD_G7level1');
  await comes('1/3');
  const first = middle(next().thing);
  await child.step();
  expect(next().thing).toBeInstanceOf(Tick);
  await tap(named('1/3'));
  await child.until(next);
  await tap(child.touchable().find(thing => thing instanceof Tick)!);
  await ready();
  expect(middle(next().thing)).toEqual(first);
});

test('rows that have passed each other cannot become equally long again', async () => {
  await open('NSF_UNLAD_G7level1');
  await comes('1/3');
  const laid: string[] = [];
  for (const name of ['1/6', '1/3'])
    while (named(name)) {
      await tap(named(name));
      await child.until(next);
      laid.push(name);
    }
  // These rows are twelve and nine units long.
  expect(laid).toEqual(['1/6', '1/3', '1/3']);
});

test('the longer fraction can be laid again too, so that nothing gives the answer away', async () => {
  await open('NSF_UNLAD_G7level1');
  await comes('1/3');
  await tap(named('1/6'));
  await child.until(next);
  await tap(child.touchable().find(thing => thing instanceof Tick)!);
  await ready();
  expect(next().thing.name).toBe('1/3');
});

test('any two rods that make twelve are right, three are not', async () => {
  await open('NSF_MLP_03_G7level1', '310');
  await comes('rod 10');
  const refused: string[] = [];
  for (const name of ['rod 1', 'rod 7', 'rod 4', 'rod 5']) {
    const { thing } = next();
    await tap(named(name));
    await ready();
    if (next().thing === thing) refused.push(name);
  }
  expect(refused).toEqual(['rod 1', 'rod 4']);
  expect(next().thing).toBeInstanceOf(Tick);
});

test('the answer can be typed in other terms', async () => {
  await open('NSF_ADSB_G7level1');
  while (!key('0')) await child.step();
  // Types twice the numbers that the rods show.
  const shown: string[] = [];
  while (!(next().thing instanceof Tick)) {
    const { thing } = next();
    if (thing instanceof Card && thing.words) shown.push(thing.words);
    await child.step();
  }
  const numbers = boxes().map(({ words }) => words);
  expect(numbers.toSorted()).toEqual(shown.toSorted());
  for (const [i, box] of boxes().entries()) {
    await tap(box);
    for (let digits = numbers[i].length; digits; digits--) await tap(named('erase'));
    for (const digit of String(2 * Number(numbers[i]))) await tap(key(digit));
  }
  await child.tap(
    next().thing instanceof Tick ? next().thing : child.touchable().find(thing => thing instanceof Tick)!,
  );
  await child.until(() => reports.length);
});
