// What a child can do in the number puzzles besides answering right.
import * as Phaser from 'phaser';
import { expect, test } from 'vitest';
import { Card } from '../../../src/widgets/look/card';
import { Tick } from '../../../src/widgets/stage/tick';
import { child, next, open, ready, reports, untilReported } from '../../play/atPlay';
import { givePictures } from '../../play/pictures';

test('a box for two digits takes no third one, even beside a box for three', async () => {
  await open('longdivision4');
  for (const touched of ['5', '6', '56', '5']) await child.tap(child.named(touched));
  expect(child.touchable()).toContain(child.named('56'));
});

test('the step between two numbers is written between them', async () => {
  await open('longdivision4');
  while (!((await ready()).thing instanceof Tick)) await child.step();
  await child.step();
  const steps = () => child.texts().filter(text => text.startsWith('+'));
  await child.until(() => steps().length === 5);
  const numbers = child.texts().filter(text => /^\d+$/.test(text));
  expect(steps()).toEqual(numbers.slice(1).map((number, i) => `+${Number(number) - Number(numbers[i])}`));
});

test('numbers with a wrong sum stay to be corrected', async () => {
  await open('longdivision6');
  const cards = child.touchable().filter(thing => thing instanceof Card);
  const home = cards.map(({ x }) => x);
  const laid = () => cards.filter(({ x }, i) => x !== home[i]);
  const tick = () => child.touchable().find(thing => thing instanceof Tick && thing.awake);
  // Each card goes to the first free side.
  for (const card of cards.toReversed()) if (!tick()) await child.tap(card);
  const before = laid();
  await child.tap(tick()!);
  await ready();
  expect(reports).toEqual([]);
  expect(laid()).toEqual(before);
  await untilReported();
});

test('the pieces in their right places make the whole picture', async () => {
  await givePictures('puzzles');
  await open('longdivision4');
  const pieces = new Map<Phaser.GameObjects.Container, Phaser.Textures.Frame>();
  while (!reports.length) {
    const { thing } = next() ?? {};
    if (thing instanceof Phaser.GameObjects.Container && thing.name.startsWith('piece'))
      pieces.set(thing, (thing.list[0] as Phaser.GameObjects.Image).frame);
    await child.step();
  }
  expect(pieces.size).toBe(9);
  const [first] = [...pieces.values()].sort((one, other) => one.cutX + one.cutY - other.cutX - other.cutY);
  const place = (right: number, down: number) => Math.round(right) + 3 * Math.round(down);
  for (const [{ x, y }, { cutX, cutY, cutWidth, cutHeight }] of pieces) {
    const cut = place((cutX - first.cutX) / cutWidth, (cutY - first.cutY) / cutHeight);
    expect(place((x - 330) / 150, (y - 142) / 150)).toBe(cut);
  }
});
