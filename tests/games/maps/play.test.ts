// What a child may do on the map beside the right way.
import { expect, test } from 'vitest';
import { nameOf } from '../../names';
import { child, open, ready, reports } from '../atPlay';

test('an arrow that no road follows is a try, and the child goes on where it is', async () => {
  await open('GMSS_02_G8level1');
  while (reports.length < 1 || nameOf((await ready()).thing) !== 'north') await child.step();
  // The slide lies at the eastern edge.
  await child.tap(child.named('east'));
  while (reports.length < 2) await child.step();
  expect(reports[1].tries).toBe(2);
});
