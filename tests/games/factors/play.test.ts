// What a child may do with numbers in trays beside the right way.
import { expect, test } from 'vitest';
import { child, next, open, ready } from '../atPlay';

test.for(['NS_FM_2_G6level1', 'NS_PRM_1_G6level1'])(
  'after a wrong thumb in %s the child taps the same number again, and has both thumbs',
  async state => {
    const { thing: length } = await open(state);
    await child.step();
    const { thing: right } = await ready();
    await child.tap(child.named(right.name === 'yes' ? 'no' : 'yes'));
    // In a longer row of numbers one tap is enough.
    const tick = child.touchable().find(({ name }) => name === 'tick');
    if (tick) await child.tap(tick);
    expect((await ready()).thing).toBe(length);
    await child.step();
    await ready();
    expect(child.touchable().map(({ name }) => name)).toEqual(expect.arrayContaining(['yes', 'no']));
    expect(next().thing).toBe(right);
  },
);
