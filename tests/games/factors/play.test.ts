// What a child may do with trays and trains that the hand does not show.
import { expect, test, vi } from 'vitest';
import { Voice } from '../../../src/levels/voice';
import type { Thing } from '../../../src/widgets/stage/thing';
import { child, next, open, ready, reports } from '../../play/atPlay';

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

test('in the first question only, a wrong number of lines is asked for again aloud', async () => {
  await open('NS_FM_1_G6level1');
  const said = vi.mocked(Voice.prototype.getVoice).mock.calls;
  for (const times of [1, 0]) {
    const before = said.length;
    await child.tap(child.named(next().thing.name === '9' ? '8' : '9'));
    await child.tap(child.named('tick'));
    await ready();
    expect(said.length - before).toBe(times);
    const { length } = reports;
    while (reports.length === length) {
      await child.step();
      await ready();
    }
  }
});

test('the last wagon keeps its number in sight while the child can add another one', async () => {
  await open('NS_LCM_1_G6level1');
  for (let wagons = 0; wagons < 2; wagons++) {
    await child.step();
    await ready();
  }
  const { thing: taken } = next();
  const wagons = taken.parentContainer.list as Thing[];
  const inPlace = wagons.filter(({ x, y }) => x === taken.x && y === taken.y);
  expect(inPlace).toHaveLength(2);
  expect(inPlace[0]).toBe(taken);
});
