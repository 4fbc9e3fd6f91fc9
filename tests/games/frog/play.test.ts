// What a child may do on the snake that the hand does not show.
import { expect, test } from 'vitest';
import { Card } from '../../../src/widgets/look/card';
import type { Thing } from '../../../src/widgets/stage/stage';
import { child, next, open, ready } from '../../play/atPlay';
import { nameOf } from '../../play/names';

const key = (x: number) => child.tap({ x, y: 498 });
const [MINUS, PLUS, ERASE] = [38, 753, 830];

test('a sign stays before the jump until it is rubbed out', async () => {
  await open('NS_INT_14H_G6level1');
  const [box] = child.touchable().filter((thing): thing is Card => thing instanceof Card && thing.words === '');
  await key(MINUS);
  await key(PLUS);
  expect(box.words).toBe('−');
  await key(ERASE);
  await key(PLUS);
  expect(box.words).toBe('+');
});

test('the dice roll for the second number only while the frog looks the right way', async () => {
  await open('NS_INT_13H_G6level1');
  const dice = () => child.touchable().filter(({ name }) => name.endsWith('die'));
  const isOffered = (thing: Thing) => child.touchable().includes(thing);
  let button: Thing | undefined;
  while (!button) {
    await child.step();
    await ready();
    button = child.touchable().find(thing => nameOf(thing) === 'turn-frog');
  }
  const isRight = next().thing !== button;
  // If the frog looks the right way, it is turned the wrong way first.
  if (isRight) await child.tap(button);
  await ready();
  await child.tap(dice()[0]);
  await ready();
  expect(next().thing).toBe(button);
  await child.tap(button);
  await ready();
  await child.tap(dice()[1]);
  await ready();
  expect(isOffered(button)).toBe(false);
});
