// What a child may do in the games on length beside the right way.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { gameOf } from '../../../src/catalogue';
import { Card } from '../../../src/widgets/card';
import type { Thing } from '../../../src/widgets/stage';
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

test('a wrong number sends the foot back to its first place, and the child measures again', async () => {
  child = await Child.opens(gameOf('grade2_3level1')!);
  const { thing: foot } = await next();
  const start = middle(foot);
  while ((await next()).thing === foot) await child.step();
  expect(middle(foot).x).toBeGreaterThan(start.x);

  const right = (await next()).thing;
  const wrong = child.touchable().find(thing => thing instanceof Card && thing !== right)!;
  await child.tap(middle(wrong));
  await next();
  expect(middle(foot).x).toBeCloseTo(start.x, 0);
  expect((await next()).thing).toBe(foot);
  expect(child.touchable()).not.toContain(wrong);
});

test('a thing that is laid into a taken box pushes the other one out', async () => {
  child = await Child.opens(gameOf('grade2_2level1')!);
  const { thing: first, to: box } = await next();
  const home = middle(first);
  await child.do({ thing: first, to: box });
  const { thing: other } = await next();
  await child.drag(middle(other), [middle(box as Thing)]);
  expect(middle(first)).toEqual(home);
  expect((await next()).thing).toBe(other);
});
