// What a child sees in the games on crossing lines.
import { expect, test } from 'vitest';
import { child, open, ready, untilReported } from '../../play/atPlay';

test('an angle shows its size instead of its letter once it is found', async () => {
  await open('GMLA_03_G7level1');
  await untilReported();
  expect(new Set(child.texts().filter(text => /^[xyz]$/.test(text)))).toEqual(new Set(['z']));
});

test('the bulb also helps to find x, which comes after the star', async () => {
  await open('GMLA_04_G7level1');
  await untilReported();
  await ready();
  await child.tap(child.named('bulb'));
  await child.until(() => child.at === 'pages');
  await child.tap(child.named('close'));
  await untilReported(2);
});
