// What a child may do with counters beside the right way.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { gameOf } from '../../../src/catalogue';
import { Counter } from '../../../src/games/integers/counters';
import { Voice } from '../../../src/levels/voice';
import type { Thing } from '../../../src/widgets/stage';
import { middle } from '../../../src/widgets/waiting';
import { Child, within } from '../../child';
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
};
const next = () => child.level!.stage!.next()!;
/** The heaps and tools of the tray, from the left: plus, minus, turn, erase. */
const tray = () => within(child.level!.stage!.box).sort((one, other) => middle(one).x - middle(other).x);
/** The number that lies on the board. */
const laid = () =>
  child
    .level!.stage!.box.list.filter(thing => thing instanceof Counter && thing.y < 440)
    .reduce((sum, thing) => sum + (thing as Counter).sign, 0);

test('taps lay one counter each, a plus takes a minus away, and a pull lays as many as it passes', async () => {
  await open('INT_ML1_G7level1');
  const [plus, minus, turn, eraser] = tray();
  const tap = (thing: Thing) => child.tap(middle(thing));
  await tap(minus);
  await tap(minus);
  expect(laid()).toBe(-2);
  await tap(plus);
  expect(laid()).toBe(-1);
  await tap(minus);
  await tap(eraser);
  expect(laid()).toBe(-1);
  await tap(turn);
  await child.wait(600);
  expect(laid()).toBe(1);
  await child.drag(middle(plus), [middle(next().to as Thing)]);
  await child.until(() => child.level!.stage!.next());
  expect(tray()).not.toContain(plus);
});
