// What a child may do with pieces beside the right way.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { gameOf } from '../../../src/catalogue';
import { Voice } from '../../../src/levels/voice';
import type { Thing } from '../../../src/widgets/stage';
import { middle } from '../../../src/widgets/waiting';
import { Child } from '../../child';
import { nameOf } from '../../names';
import { hearRecords, type Report } from '../../records/heard';

let child: Child;
let reports: Report[];

beforeEach(() => {
  reports = [];
  hearRecords({ answers: report => reports.push(report) });
  vi.spyOn(Voice.prototype, 'getVoice').mockResolvedValue();
});
afterEach(() => {
  child.leave();
  vi.restoreAllMocks();
});

const next = () => child.level?.stage?.next();
const solve = async () => {
  while (!reports.length) await child.step();
};

test('when a wrong number of pieces was taken away, all go back', async () => {
  child = await Child.opens(gameOf('NSF_13_G6level1')!);
  const pieces = () => child.touchable().filter(thing => nameOf(thing) === 'piece');
  const places = () => pieces().map(piece => Math.round(middle(piece).x));
  await child.until(next);
  const before = places();
  const tick: Thing = child.named('tick');
  const take = () => child.drag(pieces()[0], child.named('whole 2'));
  await take();
  if (next()!.thing === tick) await take();
  expect(places()).not.toEqual(before);
  await child.tap(tick);
  await child.until(next);
  expect(places()).toEqual(before);
  await solve();
});

test('a wrong upper number counts as a try, a right one does not', async () => {
  child = await Child.opens(gameOf('NSF_10_G6level1')!);
  await child.until(next);
  await child.tap(child.named('0'));
  await child.tap(child.named('tick'));
  await solve();
  expect(reports[0].tries).toBe(2);
});
