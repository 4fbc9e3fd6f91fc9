// What a child may do in the games on weight beside the right way.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { gameOf } from '../../../src/catalogue';
import { telInitializer } from '../../../src/records';
import { middle } from '../../../src/widgets/waiting';
import { Child } from '../../child';
import { hearRecords } from '../../records/heard';

let child: Child;
beforeEach(() => hearRecords());
afterEach(() => {
  child.leave();
  vi.restoreAllMocks();
});

/** What a child who knows the answer touches, once the game waits again. */
const next = async () => {
  await child.until(() => child.level!.stage!.next());
  return child.level!.stage!.next()!;
};

test('a weight is laid on the balance by a tap, and taken back by another', async () => {
  child = await Child.opens(gameOf('grade3_3Alevel1')!);
  const { thing: right } = await next();
  const wrong = child.touchable().find(weight => weight !== right)!;
  const home = middle(wrong);
  await child.tap(middle(wrong));
  await next();
  expect(middle(wrong).y).toBeLessThan(home.y - 100);
  await child.tap(middle(wrong));
  await next();
  expect(middle(wrong).x).toBeCloseTo(home.x, 0);
});

test('when the wrong weights lie there, the way on is to take them off', async () => {
  child = await Child.opens(gameOf('grade3_3Alevel1')!, { seed: '4' });
  await next();
  const weights = child.touchable();
  for (const weight of weights) {
    await next();
    if (child.touchable().includes(weight)) await child.tap(middle(weight));
  }
  const reports = vi.mocked(telInitializer.tele_saveAssessment).mock.calls;
  while (!reports.length) await child.step();
});
