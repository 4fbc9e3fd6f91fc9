// What a child sees in the games on crossing lines.
import { expect, test } from 'vitest';
import { child, open, reports } from '../atPlay';

test('each angle that was found tells its size in place of its letter', async () => {
  await open('GMLA_03_G7level1');
  while (!reports.length) await child.step();
  expect(new Set(child.texts().filter(text => /^[xyz]$/.test(text)))).toEqual(new Set(['z']));
});
