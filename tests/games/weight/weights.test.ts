import { describe, expect, test } from 'vitest';
import type { Before } from '../../../src/games/activity';
import { comparing } from '../../../src/games/weight/comparing';
import * as questions from '../../../src/games/weight/questions';
import { seesaw } from '../../../src/games/weight/seesaw';
import { SMALL } from '../../../src/games/weight/things';
import { balanced, canWeigh } from '../../../src/games/weight/weights';
import { dice, drawnRuns } from '../../play/draws';

const none = (count: number) => Array<boolean>(count).fill(false);

test('of several ways to balance a thing, the one with the fewest changes is found', () => {
  const weights = [1, 2, 3, 5];
  expect(balanced(5, weights, [true, false, false, false])).toEqual([false, false, false, true]);
  expect(balanced(5, weights, [false, true, false, false])).toEqual([false, true, true, false]);
  expect(balanced(4, [1, 2, 5, 10], none(4))).toBeUndefined();
});

const { withFruit, withAlike, laidOut, withKilograms, withBeside, withSum, withGrams, tenAlike, tenWithKilograms } =
  questions;
const all = { withFruit, withAlike, laidOut, withKilograms, withBeside, withSum, withGrams };

describe.for(Object.entries(all))('%s', ([, make]) => {
  test('asks only for what can be weighed, each thing once', () => {
    for (const run of drawnRuns(make)) {
      expect(new Set(run.map(({ thing }) => thing)).size).toBe(6);
      for (const { mass, beside = 0, weights } of run) expect(canWeigh(mass + beside, weights)).toBe(true);
    }
  });
});

test('weights that lie on the pan already balance the thing together', () => {
  for (const { mass, weights } of drawnRuns(laidOut).flat())
    expect(weights.reduce((sum, weight) => sum + weight, 0)).toBe(mass);
});

test('the early games ask ten questions in a fixed order', () => {
  for (const make of [tenAlike, tenWithKilograms]) {
    expect(make()).toHaveLength(10);
    expect(make()).toEqual(make());
    expect(new Set(make().map(one => JSON.stringify(one))).size).toBe(10);
  }
});

test('no thing is weighed again in the next level', () => {
  for (const random of dice()) {
    const asked: questions.Weighing[] = [];
    for (const make of [withKilograms, withBeside, withSum]) asked.push(...make(random, 3, asked as unknown as Before));
    expect(new Set(asked.map(({ thing }) => thing)).size).toBe(9);
  }
});

test('the heavier thing can be on either side', () => {
  const sides = drawnRuns(comparing('kitchen-wall'), 9).map(run =>
    run.map(({ things: [left, right] }) => SMALL[left] > SMALL[right]).join(),
  );
  expect(new Set(sides).size).toBeGreaterThan(100);
});

test('on the seesaw each side and each word is right about as often', () => {
  const all = drawnRuns(seesaw, 6, 1000).flat();
  for (const side of ['left', 'right'])
    for (const asked of ['heavier', 'lighter'])
      expect(all.filter(one => one.side === side && one.asked === asked).length / all.length).toBeCloseTo(0.25, 1);
});
