// What a child may do in the number puzzles beside the right way.
import { expect, test } from 'vitest';
import { Card } from '../../../src/widgets/card';
import { Tick } from '../../../src/widgets/tick';
import { child, open, ready, reports } from '../atPlay';

test('a box for two digits takes no third one, also where another box takes three', async () => {
  await open('longdivision4');
  for (const touched of ['5', '6', '56', '5']) await child.tap(child.named(touched));
  expect(child.touchable()).toContain(child.named('56'));
});

test('numbers that make a wrong sum stay, to be corrected', async () => {
  await open('longdivision6');
  const cards = child.touchable().filter(thing => thing instanceof Card);
  const home = cards.map(({ x }) => x);
  const laid = () => cards.filter(({ x }, i) => x !== home[i]);
  const tick = () => child.touchable().find(thing => thing instanceof Tick && thing.awake);
  // Each goes to the first free side.
  for (const card of cards.toReversed()) if (!tick()) await child.tap(card);
  const before = laid();
  await child.tap(tick()!);
  await ready();
  expect(reports).toEqual([]);
  expect(laid()).toEqual(before);
  while (!reports.length) await child.step();
});
