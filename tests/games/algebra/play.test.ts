// Tests what else a child can do with algebra tiles.
import { expect, test, vi } from 'vitest';
import { textOf } from '../../../src/games/algebra/polynomial';
import type { Square } from '../../../src/games/algebra/questions';
import { LaidTile } from '../../../src/games/algebra/tiles';
import type { Rehearsal } from '../../../src/levels/rehearsal';
import { Voice } from '../../../src/levels/voice';
import { Card } from '../../../src/widgets/look/card';
import { TaskCard } from '../../../src/widgets/look/task';
import { middle } from '../../../src/widgets/stage/thing';
import { Tick } from '../../../src/widgets/stage/tick';
import { child, next, open, ready, reports } from '../../play/atPlay';
import { nameOf } from '../../play/names';

test('a tile laid by mistake is refused at the tick and can be wiped off', async () => {
  await open('AL_ADD_G7level1');
  const right = next().thing;
  const wrong = child.touchable().find(thing => thing instanceof LaidTile && thing !== right)!;
  await child.tap(wrong);
  await child.tap(child.named('tick'));
  const wipe = next();
  expect(wipe.to).toBeInstanceOf(LaidTile);
  await child.do(wipe);
  expect((wipe.to as LaidTile).active).toBe(false);
  expect(next().thing).toBe(right);
});

test('a tap on the eraser takes back the tile that was laid last', async () => {
  await open('AL_ADD_G7level1');
  const first = next().thing;
  await child.step();
  const second = next().thing;
  await child.step();
  await child.tap(child.named('eraser'));
  expect(next().thing).toBe(second);
  await child.tap(child.named('eraser'));
  expect(next().thing).toBe(first);
});

test('both polynomials are laid with the same palette, the second once the first is right', async () => {
  await open('AL_ADD_G7level1');
  const palette = () => child.touchable().filter(thing => thing instanceof LaidTile);
  const choices = palette();
  while (!(next().thing instanceof Tick)) await child.step();
  await child.step();
  await ready();
  expect(palette()).toEqual(choices);
  expect(choices).toContain(next().thing);
});

test('changing every sign does not change what the line is worth', async () => {
  await open('AL_SUB_G7level1');
  const worth = () => {
    const task = child.level!.stage!.box.list.find(thing => thing instanceof TaskCard)!;
    const [words] = task.line.texts
      .map(({ text }) => text)
      .join('')
      .split('=');
    const sum = words
      .replaceAll('−', '-')
      .replaceAll('x²', '(x*x)')
      .replace(/(?<=\d)(?=\(?x)/g, '*');
    return new Function('x', `return ${sum}`)(7);
  };
  while (nameOf((await ready()).thing) !== 'turn-tiles') await child.step();
  const before = worth();
  await child.step();
  await ready();
  expect(worth()).toBe(before);
});

test('the tick sleeps while an answer box is empty, and a sign can be typed after the number', async () => {
  await open('AL_ADD_G7level1');
  const cards = () => child.touchable().filter(thing => thing instanceof Card);
  const tap = (name: string) => child.tap(child.named(name));
  while (!cards().some(({ words }) => words === '9')) await child.step();
  const boxes = cards().filter(({ words }) => !words);
  while (next().thing !== boxes[1]) await child.step();
  const right = boxes[0].words;
  await tap('tick');
  await child.tap(boxes[1]);
  await tap('9');
  await tap('−');
  expect(boxes.map(({ words }) => words)).toEqual([right, '−9']);
  while (!boxes.every(({ words }) => words)) await child.step();
  await tap('tick');
  await ready();
  expect(boxes.map(({ words }) => words)).toEqual([right, ...boxes.slice(1).map(() => '')]);
});

test('in an example the hand waits until the voice has finished', async () => {
  await open('AL_ADD_G7level1');
  let heard = () => {};
  vi.spyOn(Voice.prototype, 'getVoice').mockImplementation(() => new Promise(done => (heard = done)));
  await child.tap(child.named('bulb'));
  const example = () => (child.scene as unknown as { rehearsal?: Rehearsal }).rehearsal?.stage?.next()?.thing;
  await child.until(() => child.at === 'example' && example());
  const first = example();
  await child.wait(3000);
  expect(example()).toBe(first);
  heard();
  await child.until(() => example() !== first);
});

test('a product tile counts only when it is dropped on the grid', async () => {
  await open('AL_MUL1_G8level1');
  while (!next()?.to) await child.step();
  const { thing, to } = next();
  const home = middle(thing);
  await child.drag(thing, { x: 700, y: 500 });
  expect(next().to).toBe(to);
  expect(middle(thing)).toEqual(home);
  await child.do(next());
  const second = next();
  expect(second.to).not.toBe(to);
  // A tapped tile goes to the grid, too.
  await child.tap(second.thing);
  expect(next().to).not.toBe(second.to);
});

test('a tile that is dropped on the bar returns to the heap', async () => {
  await open('AL_FACT_G8level1');
  const toRectangle = () => (next().to as { name?: string } | undefined)?.name?.startsWith('place');
  while (!toRectangle()) {
    await child.step();
    await ready();
  }
  const tile = next().thing;
  await child.drag(tile, { x: 620, y: 23 });
  await ready();
  await child.step();
  await ready();
  expect(next().thing).not.toBe(tile);
});

test('factors can be typed in any order, but only once, and their right parts stay', async () => {
  await open('AL_FACT_G8level1');
  const { top, left } = (child.level as unknown as { asked: { question: Square } }).asked.question;
  const cards = () => child.touchable().filter(thing => thing instanceof Card);
  const boxes = () => cards().filter(({ y }) => y < 100);
  while (boxes().length < 2) {
    await child.step();
    await ready();
  }
  const type = async (keys: string) => {
    for (const key of keys) await child.tap(cards().findLast(({ words }) => words === key)!);
    await child.tap(child.named('tick'));
  };
  const [one, other] = [left, top].map(side => textOf(side).replaceAll(' ', ''));
  expect(one).not.toBe(other);
  const empty = () => boxes().filter(({ words }) => !words);
  await type(one);
  await child.until(() => empty().length === 2);
  await type(one);
  await child.until(() => empty().length === 1);
  await type(other.replace('x', ''));
  await child.until(() => reports.length);
  // The factors are shown in the order in which they were typed.
  expect(child.texts().some(text => text.includes(`(${textOf(left)})(${textOf(top)})`))).toBe(true);
});

test('the tiles of a product can be laid in any order', async () => {
  await open('AL_MUL3_G8level1');
  const isGrid = () => (next().to as { name?: string } | undefined)?.name === 'cell';
  while (!isGrid()) {
    await child.step();
    await ready();
  }
  const tiles = [];
  for (; isGrid(); await child.step()) tiles.push(next().thing);
  for (const _ of tiles) await child.tap(child.named('eraser'));
  for (const tile of tiles.reverse()) await child.tap(tile);
  expect(next().thing).toBeInstanceOf(Tick);
});
