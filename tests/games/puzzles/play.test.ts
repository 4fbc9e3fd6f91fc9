// What a child may do in the number puzzles beside the right way.
import { expect, test } from 'vitest';
import { child, open } from '../atPlay';

test('a box for two digits takes no third one, also where another box takes three', async () => {
  await open('longdivision4');
  for (const touched of ['5', '6', '56', '5']) await child.tap(child.named(touched));
  expect(child.touchable()).toContain(child.named('56'));
});
