// Tests where a child can touch the circles of numbers.
import { expect, test } from 'vitest';
import type { Card } from '../../../src/widgets/look/card';
import { child, next, open, ready, reports } from '../../play/atPlay';

const KINDS = ['natural', 'whole', 'integer', 'rational'];
/** A spot in each ring, near its rim and away from the names. */
const SPOTS = [
  { x: 400, y: 524 },
  { x: 532, y: 391 },
  { x: 580, y: 344 },
  { x: 626, y: 297 },
];

test('a tap anywhere in a ring chooses its circle, and a circle that was tried no longer reacts', async () => {
  await open('NS_RN_G8level1');
  while (!KINDS.includes((await ready()).thing.name)) await child.step();
  const right = KINDS.indexOf(next().thing.name);
  const tried = () => KINDS.filter(kind => (child.named(kind) as Card).mood === 'locked');
  const wrong = KINDS.filter((_, i) => i !== right);
  for (const [i, kind] of wrong.entries()) {
    for (const _ of 'again') await child.tap(SPOTS[KINDS.indexOf(kind)]);
    await ready();
    expect(tried()).toEqual(wrong.slice(0, i + 1));
  }
  await child.tap(SPOTS[right]);
  await child.until(() => reports.length === 4);
});
