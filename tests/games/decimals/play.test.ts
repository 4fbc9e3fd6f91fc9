// What a child may do with pieces, points and money beside the right way.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { gameOf } from '../../../src/catalogue';
import { Voice } from '../../../src/levels/voice';
import { telInitializerzqx } from '../../../src/records';
import type { Card } from '../../../src/widgets/card';
import { Child } from '../../child';
import { nameOf } from '../../names';
import { hearRecords } from '../../records/heard';

let child: Child;

beforeEach(() => {
  hearRecords();
  vi.spyOn(Voice.prototype, 'getVoice').mockResolvedValue();
});
afterEach(() => {
  child.leave();
  vi.restoreAllMocks();
});

const open = async (state: string) => {
  child = await Child.opens(gameOf(state)!);
  await waits();
};
const waits = () => child.until(() => child.level!.stage!.next());
const next = () => nameOf(child.level!.stage!.next()!.thing);
const touch = async (...names: readonly string[]) => {
  for (const name of names) {
    await child.tap(child.named(name));
    await waits();
  }
};
const tries = () => vi.mocked(telInitializerzqx.tele_saveAssessment).mock.lastCall?.[3];
/** Follows the game's next moves up to a touch. */
const upTo = async (name: string) => {
  for (let steps = 0; next() !== name && steps < 200; steps++) {
    await child.step();
    await waits();
  }
};

const solve = async () => {
  for (let steps = 0; !tries() && steps < 300; steps++) await child.step();
};

test('ten strips become a whole; after a wrong tick the line is empty again, and the wrong build is no try', async () => {
  await open('NSD_4A_G6level1');
  await touch(...Array(9).fill('strip'));
  expect(child.touchable().map(nameOf)).toContain('laid strip');
  await touch('strip');
  const laid = child.touchable().map(nameOf);
  expect(laid).toContain('laid whole');
  expect(laid).not.toContain('laid strip');
  await touch('tick');
  expect(child.touchable().map(nameOf)).not.toContain('laid whole');
  await solve();
  expect(tries()).toBe(1);
});

test('a quotient with an idle point is refused, and only the built numbers count as tries', async () => {
  await open('NSD_6_G7level1');
  await touch('strip', 'tick');
  await upTo('number');
  await upTo('2');
  await touch('2', '.', 'tick');
  expect(telInitializerzqx.tele_saveAssessment).not.toHaveBeenCalled();
  expect((child.named('box') as Card).words).toBe('');
  await touch('2');
  await child.tap(child.named('tick'));
  expect(tries()).toBe(3);
});

test('what goes round is not broken, and what is too little for all comes back whole', async () => {
  await open('NSD_4_G7level1');
  await upTo('share-out');
  await touch('break-up');
  expect(next()).toBe('share-out');
  await upTo('break-up');
  await touch('share-out');
  expect(next()).toBe('break-up');
  await solve();
  expect(tries()).toBe(1);
});
