// What a child may do on the snake beside the right way.
import { expect, test } from 'vitest';
import { Card } from '../../../src/widgets/card';
import { child, open } from '../atPlay';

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
