// Tests what a child can lay in the ratio table and type for a part of the cake.
import { expect, test, vi } from 'vitest';
import { child, open, ready } from '../../play/atPlay';
import { nameOf } from '../../play/names';

test('the fraction 0/0 is refused and counts as no answer', async () => {
  await open('NSRP_03_G6level1');
  const boxes = () => child.touchable().filter(thing => nameOf(thing) === 'box');
  while (!boxes().length) await child.step();
  const refuse = vi.spyOn(child.level!, 'refuse');
  const zero = child.named('0');
  for (const box of boxes()) {
    await child.tap(box);
    await child.tap(zero);
  }
  await child.tap(child.named('tick'));
  await ready();
  expect(refuse).toHaveBeenCalledOnce();
});

test('a full row shows its number until a fruit is taken back', async () => {
  await open('NSRP_02_G6level1', '1');
  const written = () => child.texts().filter(text => /^\d+$/.test(text)).length;
  await child.wait(1000);
  const start = written();
  while (written() === start) await child.step();
  await child.tap(child.named('erase'));
  expect(written()).toBe(start);
  await child.step();
  await ready();
  expect(written()).toBe(start + 1);
});
