// The questions of the number puzzles.
import { expect, test } from 'vitest';
import { draw } from '../../../src/games/activity';
import { numbersOf, sequence } from '../../../src/games/puzzles/sequence';
import { sides, sidesOf } from '../../../src/games/puzzles/sides';
import { dice } from '../../play/draws';

test('only the last number to be typed has three digits', () => {
  for (const random of dice()) {
    for (const question of draw(sequence, random, 6)) {
      expect(numbersOf(question).map(number => String(number).length)).toEqual([2, 2, 2, 2, 2, 3, 3, 3, 3]);
    }
  }
});

test('each side has one number that completes it, and two are left over', () => {
  for (const random of dice()) {
    for (const question of draw(sides, random, 6)) {
      const wanted = sidesOf(question);
      expect(Math.min(...wanted)).toBeGreaterThan(0);
      expect(new Set(question.cards).size).toBe(wanted.length + 2);
      expect(question.cards).toEqual(expect.arrayContaining(wanted));
    }
  }
});
