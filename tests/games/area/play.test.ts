// What a child can do in the games on perimeter and area besides answering right.
import { expect, test } from 'vitest';
import { Tick } from '../../../src/widgets/stage/tick';
import { child, open, ready, reports } from '../../play/atPlay';
import { nameOf } from '../../play/names';

test('each wrong number can be corrected, also when boxes are typed one after another', async () => {
  await open('GMPAR_01_G6level1');
  const hasKeys = () => child.touchable().some(thing => nameOf(thing) === '9');
  let wrong = 0;
  for (let touches = 0, isNew = true; reports.length < 4; touches++) {
    expect(touches).toBeLessThan(200);
    const { thing } = await ready();
    if (thing instanceof Tick && hasKeys() && isNew) {
      for (const key of ['erase', '9', '9']) await child.tap(child.named(key));
      await child.tap(thing);
      wrong++;
      isNew = false;
    } else {
      // After the tick comes another number.
      isNew ||= thing instanceof Tick;
      await child.step();
    }
  }
  // One number in each question, and two more areas in the fourth.
  expect(wrong).toBe(4 + 2);
});
