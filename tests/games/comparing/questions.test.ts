// The questions of the games on comparing, ordering and place value.
import { describe, expect, test } from 'vitest';
import { draw } from '../../../src/games/activity';
import { bubbles } from '../../../src/games/comparing/bubbles';
import { judged, more, sign } from '../../../src/games/comparing/crocodile';
import { jars } from '../../../src/games/comparing/jars';
import { biggest, lifts, smallest } from '../../../src/games/comparing/lifts';
import { inOrder, order } from '../../../src/games/comparing/order';
import { trays } from '../../../src/games/comparing/trays';
import { signOf } from '../../../src/widgets/comparing/sign';
import { dice, drawnRuns } from '../../play/draws';

describe('the crocodile', () => {
  test('gets every sign equally often, and never equal amounts where one must be more', () => {
    for (const random of dice()) {
      const signs = draw(sign('pond'), random, 6).map(({ left, right }) => signOf(left, right));
      expect([...signs].sort()).toEqual(['<', '<', '=', '=', '>', '>']);
      expect(draw(more('pond'), random, 6).every(({ left, right }) => left !== right)).toBe(true);
    }
  });

  test('never gets a pair again with its sides exchanged', () => {
    for (const random of dice()) {
      const apart = draw(more('pond'), random, 6).map(({ left, right }) => Math.abs(left - right));
      expect(new Set(apart).size).toBe(6);
    }
  });

  test('gets no pair of an earlier level', () => {
    for (const random of dice()) {
      const known = draw(more('pond'), random, 3).map(pair => ({ ...pair }));
      const all = [...known, ...draw(judged('pond'), random, 3, known)];
      expect(new Set(all.map(({ left, right }) => `${[left, right].sort()}`)).size).toBe(6);
    }
  });

  test('is right in half of the questions', () => {
    for (const random of dice()) {
      const right = draw(judged('pond'), random, 6).filter(({ left, right, shown }) => signOf(left, right) === shown);
      expect(right).toHaveLength(3);
    }
  });
});

test.each([
  [[4, 7, 8, 14, 17], 'up', 5],
  [[4, 8, 7, 14, 17], 'up', 2],
  [[17, 14, 8, 7, 4], 'down', 5],
  [[4, 7], 'down', 1],
] as const)('of %j on the way %s, the numbers in order are %i', (numbers, way, count) =>
  expect(inOrder(numbers, way)).toBe(count),
);

test('no heap comes again with its two numbers exchanged', () => {
  for (const heaps of drawnRuns(trays)) {
    expect(new Set(heaps.map(({ pair, counts }) => `${pair} ${[...counts].sort()}`)).size).toBe(6);
  }
});

test('five different numbers are not in order at first, forwards or backwards', () => {
  for (const random of dice()) {
    for (const grade of [1, 2, 3] as const) {
      for (const numbers of draw(order(grade, 'down', 'in turn'), random, 6)) {
        expect(new Set(numbers).size).toBe(5);
        for (const way of ['up', 'down'] as const) expect(inOrder(numbers, way)).toBeLessThan(5);
      }
    }
  }
});

test('the mouse and the elephant need each digit once, and the digits are not in order at first', () => {
  for (const random of dice()) {
    for (const length of [2, 3] as const) {
      for (const { tiles } of draw(lifts(length), random, 5)) {
        const both = [...smallest(tiles, length), ...biggest(tiles, length)];
        const sorted = [...tiles].sort();
        expect([...both].sort()).toEqual(sorted);
        for (const order of [both, sorted, sorted.toReversed()]) expect(tiles).not.toEqual(order);
      }
    }
  }
});

test('no number is on two bubbles, and only two cards fit its tens and ones', () => {
  for (const random of dice()) {
    for (const { numbers } of draw(bubbles, random, 4)) {
      expect(new Set(numbers).size).toBe(numbers.length);
    }
    const known = draw(bubbles, random, 4).map(question => ({ ...question }));
    for (const { tens, ones, cards } of draw(jars, random, 4, known)) {
      expect(known.map(({ asked }) => asked)).not.toContain(10 * tens + ones);
      expect(new Set(cards).size).toBe(4);
      expect(cards).toEqual(expect.arrayContaining([10 * tens, ones]));
      expect(cards).not.toContain(tens);
    }
  }
});
