// What a child may do in the games on capacity beside the right way.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { gameOf } from '../../../src/catalogue';
import { Vessel } from '../../../src/games/capacity/vessel';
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

test('a full vessel takes no more from the first cup, and that costs nothing', async () => {
  child = await Child.opens(gameOf('grade4_2Clevel1')!);
  const { thing: first, to } = await next();
  while ((await next()).thing === first) await child.step();
  const tank = to as Vessel;
  const full = tank.water;
  expect((await next()).thing).toBeInstanceOf(Vessel);
  await child.tap(middle(first));
  await next();
  expect(tank.water).toBe(full);
  expect(telInitializer.tele_saveAssessment).not.toHaveBeenCalled();
});

test('twenty pours of a small jar take a few seconds', async () => {
  child = await Child.opens(gameOf('grade4_3Alevel1')!, { seed: '3' });
  for (let question = 0; question < 6; question++) {
    const { thing: jar } = await next();
    let pours = 0;
    let ms = 0;
    while ((await next()).thing === jar) {
      await child.tap(middle(jar));
      for (pours++; !child.level!.stage!.next(); ms += 16) await child.wait(16);
    }
    expect(ms / pours).toBeLessThan(pours > 9 ? 600 : 1000);
    const reports = vi.mocked(telInitializer.tele_saveAssessment).mock.calls;
    const before = reports.length;
    while (reports.length === before) await child.step();
  }
});

test('in the game of two jars a pour is taken back by a tap on the vessel', async () => {
  child = await Child.opens(gameOf('grade4_3Clevel1')!);
  const { thing: jar, to } = await next();
  const tank = to as Vessel;
  await child.tap(middle(jar));
  await next();
  expect(tank.water).toBeGreaterThan(0);
  await child.tap(middle(tank));
  await next();
  expect(tank.water).toBe(0);
  expect((await next()).thing).toBe(jar);
});
